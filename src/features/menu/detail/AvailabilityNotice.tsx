/*
 * Draws a fixed, grey notice that what is on the menu may vary between restaurants.
 */
import { AlertCard } from '@/Components/Molecules/AlertCard';
import { Colors, Spacer } from '@/theme';

/**
 * Exported so that the same wording can be used outside this component.
 */
export const AVAILABILITY =
  'La disponibilidad de productos de la carta puede variar entre restaurantes';

/** Under every dish of a brand's own menu. */
export const AvailabilityNotice = () => (
  <AlertCard
    mode="generic"
    description={AVAILABILITY}
    sizeDescription="s"
    descriptionColor={Colors.general.neutral[500]}
    fillIcon={Colors.general.neutral[500]}
    containerStyle={{ marginHorizontal: Spacer.spacer24 }}
    testID="disclaimer"
  />
);
