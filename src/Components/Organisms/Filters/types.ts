export interface FilterOptionData {
  /** Unique within its segment. */
  id: number | string;
  label: string;
  isSelected: boolean;
  /** Shown, but out of reach. */
  disabled?: boolean;
  /** Id of the segment that holds it. */
  query: string;
  /** The catalogue's id of a restaurant service. */
  OMN_ServiceId__c?: string | number;
}

export interface FilterSegmentData<Option extends FilterOptionData = FilterOptionData> {
  id: string;
  label: string;
  /** Otherwise at most one option at a time. */
  multipleselection: boolean;
  options: Option[];
}

export interface FilterSet<Option extends FilterOptionData = FilterOptionData> {
  segments: FilterSegmentData<Option>[];
}

/** What a filter sheet hands back: the options chosen in each segment. */
export type FilterChoice<Option extends FilterOptionData = FilterOptionData> = Pick<
  FilterSegmentData<Option>,
  'id' | 'options'
>[];
