export { GeneralErrorTemplate } from '../GeneralErrorTemplate';
export { AppModal, type AppModalHandle } from './AppModal';
export { FadingModal } from './FadingModal';
export { Modal, type ModalHandle } from './Modal';
export { ModalFeatureFlag } from './ModalFeatureFlag';
export { type CartModal, ModalShoppingCart } from './ModalShoppingCart';
export { ModalTemplate } from './ModalTemplate';
export { useModalStyles } from './useModalStyles';
