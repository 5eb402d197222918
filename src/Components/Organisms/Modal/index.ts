export { GeneralErrorTemplate } from '../GeneralErrorTemplate';
export { AppModal, type AppModalHandle, type AppModalProps } from './AppModal';
export { FadingModal } from './FadingModal';
export { Modal, type ModalHandle, type ModalProps } from './Modal';
export { ModalFeatureFlag } from './ModalFeatureFlag';
export { type CartModal, ModalShoppingCart } from './ModalShoppingCart';
export { ModalTemplate, type ModalTemplateProps } from './ModalTemplate';
export { useModalStyles } from './useModalStyles';
