/*
 * Mounts the app's shared dialogs side by side, so that no screen has to. The connection dialog
 * follows a flag from `useUtils`, and the cart dialog the state of the ordering feature.
 */
import { ModalFeatureFlag, ModalShoppingCart } from '@/Components/Organisms/Modal';
import { ModalErrorConection } from '@/Components/Organisms/ModalErrorConection';
import { ModalOverlap } from '@/Components/Organisms/ModalOverlap';
import { useUtils } from '@/core/utils';
import { useShoppingCart } from '@/features/ordering';

/** The dialogs that any code can raise through state. */
export function GlobalModals() {
  const { isModalConnectionVisible } = useUtils();
  const { modalShoppingCart, isOpenModal, onCloseModal } = useShoppingCart(
    'isOpenModal',
    'modalShoppingCart',
  );
  // The cart dialog is mounted only while `modalShoppingCart` holds something; `isOpenModal` is
  // handed to it separately.
  return (
    <>
      <ModalOverlap />
      <ModalErrorConection canGoBack visible={isModalConnectionVisible} />
      <ModalFeatureFlag />
      {modalShoppingCart && (
        <ModalShoppingCart {...{ modalShoppingCart, isOpenModal, onCloseModal }} />
      )}
    </>
  );
}
