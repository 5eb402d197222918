/*
 * Places its content in the app context's single modal record and takes it out again. Opening
 * replaces whatever record is there; closing and redrawing first compare `owner`, so one modal
 * can't disturb another's.
 */
import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useId,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';

import { type ModalData, useAppContextProvider } from '@/core/appContext';
import { useIsInFront } from '@/core/navigation';

import { contentSource, HeldContent } from './heldContent';

export interface ModalHandle {
  open: () => void;
  close: () => void;
}

export interface ModalProps extends Pick<
  ModalData,
  'fixed' | 'fullScreen' | 'closeButton' | 'testID'
> {
  /** After the guest has closed the modal; closing it through the handle runs nothing. */
  onClose?: () => void;
  children?: ReactNode;
  ref?: Ref<ModalHandle>;
}

/**
 * Draws nothing here: once opened, the app's one modal shows the children over every screen, for as
 * long as this one is in front.
 */
export function Modal({
  children,
  fixed,
  fullScreen,
  closeButton,
  testID,
  onClose,
  ref,
}: ModalProps) {
  const { modalData, setModalData } = useAppContextProvider();
  const owner = useId();
  const isInFront = useIsInFront();
  // Remembers that this modal was open when its screen left the front, so that it reopens on
  // return.
  const isCovered = useRef(false);
  const [source] = useState(contentSource);
  const latestOnClose = useRef(onClose);

  // Runs after every render, so an open modal gets fresh children and the latest `onClose` without
  // a new record.
  useLayoutEffect(() => {
    source.set(children);
    latestOnClose.current = onClose;
  });

  const record = (): ModalData => ({
    owner,
    children: <HeldContent source={source} />,
    fixed,
    fullScreen,
    closeButton,
    testID,
    onClose: () => latestOnClose.current?.(),
  });
  const open = () => setModalData({ ...record(), open });
  const close = () => setModalData(held => (held.owner === owner ? {} : held));
  useImperativeHandle(ref, () => ({ open, close }));

  // Keeps the record's own `open`, and does nothing while another modal holds it.
  const redraw = useEffectEvent(() =>
    setModalData(held => (held.owner === owner ? { ...record(), open: held.open } : held)),
  );
  useEffect(() => redraw(), [fixed, fullScreen, closeButton, testID]);

  const comeBack = useEffectEvent(() => {
    if (isCovered.current) open();
    isCovered.current = false;
  });
  const goAway = useEffectEvent(() => {
    isCovered.current = modalData.owner === owner;
    close();
  });
  // The cleanup also runs on unmount, so a screen that goes away takes its modal along.
  useEffect(() => {
    if (!isInFront) return;
    comeBack();
    return () => goAway();
  }, [isInFront]);

  return null;
}
