/*
 * Turns the chosen distances and service ids into options for the filter sheet, and what comes
 * back from the sheet into ids again. Both the sheet and the list of chosen options are built from
 * the same marked options, so they agree on what is selected. Nothing is stored here: each
 * function returns new values and leaves its arguments as they were.
 */
import type { FilterChoice, FilterOptionData, FilterSet } from '@/Components/Organisms/Filters';
import { config } from '@/core/config';
import { FlowType } from '@/core/ordering/flowType';

import type { RestaurantFilters } from '../service';
import type { ServiceOption } from '../slice';

type Chosen = Pick<RestaurantFilters, 'distance' | 'servicios'>;

const distances = [
  { id: '2', label: 'Cerca de ti' },
  { id: '4', label: '4 Km' },
  { id: '16', label: '16 Km' },
  { id: '40', label: '40 Km' },
];

const OFFERED_AS_FILTER = '0';

/** Who orders to take away looks only for restaurants that offer it. */
export const servicesOfFlow = (flowType: FlowType): string[] =>
  flowType === FlowType.TAKE_AWAY ? [config('TAKE_AWAY_SERVICE')] : [];

const optionsOf = ({ distance, servicios }: Chosen, catalogue: ServiceOption[]) => ({
  distances: distances.map(option => ({
    ...option,
    query: '',
    isSelected: distance.includes(option.id),
  })),
  services: catalogue.map(service => ({
    ...service,
    query: '',
    isSelected: servicios.includes(service.OMN_ServiceId__c),
  })),
});

/** What the filter sheet offers. Distances need the position. */
export function filterSet(
  chosen: Chosen,
  catalogue: ServiceOption[],
  hasPosition: boolean,
): FilterSet {
  const options = optionsOf(chosen, catalogue);
  // `chosenInSheet` reads the segments by place, so distance must stay first and services second.
  return {
    segments: [
      {
        id: 'distance',
        label: 'Distancia',
        multipleselection: false,
        options: options.distances.map(option => ({ ...option, disabled: !hasPosition })),
      },
      {
        id: 'services',
        label: 'Servicios',
        multipleselection: true,
        options: options.services.filter(
          ({ OMN_ServiceType__c }) => OMN_ServiceType__c === OFFERED_AS_FILTER,
        ),
      },
    ],
  };
}

/**
 * Services of other types than the sheet offers are included too, so a choice made elsewhere still
 * shows.
 */
export function chosenOptions(chosen: Chosen, catalogue: ServiceOption[]): FilterOptionData[] {
  const options = optionsOf(chosen, catalogue);
  return [...options.distances, ...options.services].filter(({ isSelected }) => isSelected);
}

/**
 * Takes every option it is given as chosen, without looking at `isSelected`. A segment that is
 * absent gives an empty list.
 */
export const chosenInSheet = ([distance, services]: FilterChoice): Chosen => ({
  distance: distance?.options.map(({ id }) => String(id)) ?? [],
  servicios: services?.options.map(({ OMN_ServiceId__c }) => String(OMN_ServiceId__c)) ?? [],
});

export function withoutOption(
  { distance, servicios }: Chosen,
  { id, OMN_ServiceId__c }: FilterOptionData,
  flowType: FlowType,
): Chosen {
  // A distance option carries no `OMN_ServiceId__c`, so it matches no service: taking '4' from
  // distance ['4'] and services ['5', '7'] leaves [] and both services.
  const kept = servicesOfFlow(flowType);
  return {
    distance: distance.filter(chosen => chosen !== id),
    servicios: servicios.filter(chosen => chosen !== OMN_ServiceId__c || kept.includes(chosen)),
  };
}
