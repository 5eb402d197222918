import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';

import { FadingModal } from '@/Components/Organisms/Modal';

import { BottomSheetTemplate, type BottomSheetTemplateHandle } from './BottomSheetTemplate';

export interface BottomSheetHandle {
  open: () => void;
  /** Goes on with `then` once the sheet has closed; nothing is heard of a second call meanwhile. */
  close: (then?: () => void) => void;
}

export interface BottomSheetProps {
  children?: ReactNode;
  /** The dialog's name, where its content has no title. */
  label?: string;
  testID?: string;
  /** Asked before the sheet closes; it closes once `done` is called. */
  beforeClose?: (done: () => void) => void;
  /** After each close; `onCancel` follows it. */
  onDismiss?: () => void;
  onCancel?: () => void;
  /** A fixed height. */
  minHeight?: number;
  overlayStyle?: StyleProp<ViewStyle>;
  closeButtonStyle?: StyleProp<ViewStyle>;
  /** What the close cross does instead of closing. */
  customCloseIconAction?: () => void;
  withScrollView?: boolean;
  ref?: Ref<BottomSheetHandle>;
}

/** A sheet over every screen, opened and closed through its handle. */
export function BottomSheet({
  children,
  label,
  testID,
  beforeClose,
  onDismiss,
  onCancel,
  minHeight,
  overlayStyle,
  closeButtonStyle,
  customCloseIconAction,
  withScrollView,
  ref,
}: BottomSheetProps) {
  const [visible, setVisible] = useState(false);
  const [openings, setOpenings] = useState(0);
  const phase = useRef<'open' | 'closing' | 'closed'>('closed');
  const template = useRef<BottomSheetTemplateHandle>(null);

  const open = () => {
    if (phase.current === 'open') return;
    phase.current = 'open';
    setOpenings(count => count + 1);
    setVisible(true);
  };

  const dismiss = async (then?: () => void) => {
    if (phase.current !== 'open') return;
    phase.current = 'closing';
    await template.current?.closeWithAnimation();
    // Unless it has been opened anew meanwhile.
    if (phase.current === 'closing') {
      phase.current = 'closed';
      setVisible(false);
    }
    onDismiss?.();
    onCancel?.();
    then?.();
  };
  const close = (then?: () => void) => {
    if (phase.current !== 'open') return;
    if (beforeClose) beforeClose(() => void dismiss(then));
    else void dismiss(then);
  };
  useImperativeHandle(ref, () => ({ open, close }));

  const onClosePress = customCloseIconAction ?? (() => close());
  return (
    <FadingModal visible={visible} label={label} testID={testID} onRequestClose={onClosePress}>
      <BottomSheetTemplate
        key={openings}
        ref={template}
        animated
        isVisible={visible}
        height={minHeight}
        overlayStyle={overlayStyle}
        closeButtonStyle={closeButtonStyle}
        withScrollView={withScrollView}
        onClosePress={onClosePress}
      >
        {children}
      </BottomSheetTemplate>
    </FadingModal>
  );
}
