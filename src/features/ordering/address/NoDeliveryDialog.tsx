/*
 * Shows one of two explanations in a dialog that is visible as long as there is a `problem`.
 * Closing the dialog and pressing its button both call `leave`. Any problem other than 'closed'
 * reads as no restaurant nearby.
 */
import { NoDelivery, NoRestaurantNearby } from '@/Components/Molecules/NoRestaurantNearby';
import { Dialog } from '@/Components/Organisms/Modal';

import type { useOpenStore } from './useOpenStore';

/**
 * Taken from the hook's own return type, so a change there shows up here when types are checked.
 */
type NoDeliveryDialogProps = Pick<ReturnType<typeof useOpenStore>, 'problem' | 'leave'>;

/** Tells why nothing is delivered to the address, and leads home. */
export const NoDeliveryDialog = ({ problem, leave }: NoDeliveryDialogProps) => (
  <Dialog visible={!!problem} onClose={leave}>
    {problem === 'closed' ? (
      <RestaurantClosed onPress={leave} />
    ) : (
      <NoRestaurantNearby onPress={leave} />
    )}
  </Dialog>
);

const RestaurantClosed = ({ onPress }: { onPress: () => void }) => (
  <NoDelivery
    title="Hay un problema con tu pedido"
    text="En este momento no hay ningún restaurante disponible con servicio a domicilio. Por favor, vuelve a intentarlo más tarde o haz tu pedido a recoger"
    onPress={onPress}
  />
);
