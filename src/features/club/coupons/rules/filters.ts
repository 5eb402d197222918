/*
 * Builds, changes and applies the filter segments of the two filtered tabs. The update functions
 * return changed copies, and filterList reads the selected options to let coupons through. A
 * segment is found by its slug, which each of its options also carries as query, so an option
 * taken alone still tells where it belongs.
 */
import { OCIO_SLUGS, PROMOS_SLUGS, TAB_OCIO, TAB_PROMOS } from '../names';
import type {
  Coupon,
  FilterChoice,
  FilteredTab,
  FilterOptionData,
  FilterSegmentData,
  FilterSet,
  TabName,
} from '../types';
import { BRAND_OPTIONS, LEISURE_OPTIONS, TODAS } from './filterOptions';
import { NATIONAL, PROVINCES } from './provinces';

type Row = Pick<FilterOptionData, 'id' | 'label'>;

/**
 * In a segment without a "Todas" row nothing starts out selected, which filterList takes as no
 * restriction.
 */
const segment = (id: string, label: string, rows: readonly Row[]): FilterSegmentData => ({
  id,
  label,
  multipleselection: true,
  options: rows.map(row => ({
    ...row,
    isSelected: row.label === TODAS,
    disabled: false,
    query: id,
  })),
});

const [BRAND] = PROMOS_SLUGS;
const [CATEGORY, PROVINCE] = OCIO_SLUGS;

/** A tab's filters as they start out. Provinces are offered only where a coupon is valid. */
export function createFilters(
  tabName: TabName,
  provinceCodes: readonly number[] = [],
): { tabName: FilteredTab; data: FilterSet } {
  // A tab other than promos gets the leisure filters, so "canjeadas" comes back as TAB_OCIO.
  if (tabName === TAB_PROMOS)
    return { tabName, data: { segments: [segment(BRAND, 'Marca', BRAND_OPTIONS)] } };
  const provinces = PROVINCES.filter(({ id }) => provinceCodes.includes(id));
  return {
    tabName: TAB_OCIO,
    data: {
      segments: [
        segment(CATEGORY, 'Categoria de ocio', LEISURE_OPTIONS),
        segment(PROVINCE, 'Provincia', provinces),
      ],
    },
  };
}

/** Replaces the whole selection: what the choice leaves out ends unselected. */
export const updateFilters = (
  segments: FilterSegmentData[],
  choice: FilterChoice,
): FilterSegmentData[] =>
  segments.map(held => {
    // If the choice names a segment twice, the later entry wins.
    const chosen = choice.findLast(({ id }) => id === held.id)?.options ?? [];
    // Being listed in the choice isn't enough: an option must also be marked as selected.
    const ids = new Set(chosen.filter(({ isSelected }) => isSelected).map(({ id }) => id));
    return {
      ...held,
      options: held.options.map(option => ({ ...option, isSelected: ids.has(option.id) })),
    };
  });

/** Takes one option out of the selection. */
export const updateFilter = (
  segments: FilterSegmentData[],
  { id, query }: FilterOptionData,
): FilterSegmentData[] =>
  segments.map(held =>
    held.id === query
      ? {
          ...held,
          options: held.options.map(option =>
            option.id === id ? { ...option, isSelected: false } : option,
          ),
        }
      : held,
  );

/**
 * "28;8" gives 28 and 8, and the national label gives its own single id. A coupon without a
 * province gives no code and so fails once a province is selected.
 */
const provinceCodes = ({ provincia }: Coupon): number[] => {
  if (!provincia) return [];
  return provincia === NATIONAL.label ? [NATIONAL.id] : provincia.split(';').map(Number);
};

/** Every province in which one of the coupons is valid, once. */
export const getProvinceCodes = (coupons: Coupon[]): number[] => [
  ...new Set(coupons.flatMap(provinceCodes)),
];

/** The coupons that pass the selected options, in their order. */
export function filterList(
  coupons: Coupon[],
  segments: FilterChoice | undefined,
  tabName: TabName,
): Coupon[] {
  const options = (slug: string) =>
    (segments?.find(({ id }) => id === slug)?.options ?? []).filter(({ isSelected }) => isSelected);
  const byLabel = (slug: string) => {
    // "Todas" outweighs other labels selected beside it.
    const labels = new Set(options(slug).map(({ label }) => label));
    return (text?: string) => !labels.size || labels.has(TODAS) || labels.has(text ?? '');
  };
  if (tabName === TAB_PROMOS) {
    const ofBrand = byLabel(BRAND);
    return coupons.filter(coupon => coupon.isMultimarca || ofBrand(coupon.marca));
  }
  const ofCategory = byLabel(CATEGORY);
  // One shared code is enough: "28;8" passes when 8 is selected. A national coupon has only the
  // national id, so choosing Madrid alone leaves it out.
  const provinces = new Set(options(PROVINCE).map(({ id }) => id));
  return coupons.filter(
    coupon =>
      ofCategory(coupon.categoriaDeOcio) &&
      (!provinces.size || provinceCodes(coupon).some(code => provinces.has(code))),
  );
}
