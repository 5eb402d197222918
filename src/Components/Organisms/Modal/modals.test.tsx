/*
 * Tests the two kinds of modal. Modal puts its content in the app context and needs a ModalOverlap
 * host to draw it, so its tests run inside the Shell; AppModal draws by itself and is rendered
 * bare. Both are driven through their handles, and the tests pin down when onClose runs and that
 * modals sharing the one context do not disturb each other.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, type ReactNode, type RefObject, useState } from 'react';
import { Text } from 'react-native';

import { ModalOverlap } from '@/Components/Organisms/ModalOverlap';
import { AppContext, type AppContextValue, type ModalData } from '@/core/appContext';

import { AppModal, type AppModalHandle, Modal, type ModalHandle } from '.';

/**
 * One context value and one host for all the modals inside, so they compete for the same modalData
 * as they would in the app.
 */
function Shell({ children }: { children?: ReactNode }) {
  const [modalData, setModalData] = useState<ModalData>({});
  const value = { modalData, setModalData, cleanModalData: () => setModalData({}) };
  return (
    <AppContext value={value as unknown as AppContextValue}>
      {children}
      <ModalOverlap />
    </AppContext>
  );
}

/**
 * The cast drops null from the ref's type; current is therefore usable only after render.
 */
const handle = () => createRef<ModalHandle>() as RefObject<ModalHandle>;
/**
 * act flushes the state that opening sets, so the host has drawn the modal before the next line
 * runs.
 */
const open = (modal: RefObject<ModalHandle>) => act(() => modal.current.open());
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

describe('context modal', () => {
  it('shows its content once opened, and follows it', () => {
    const modal = handle();
    const view = (text: string) => (
      <Shell>
        <Modal ref={modal}>
          <Text>{text}</Text>
        </Modal>
      </Shell>
    );
    render(view('uno'));
    expect(screen.queryByText('uno')).toBeNull();
    open(modal);
    // Redraws the owner while the modal is open: the host, which stands elsewhere in the tree,
    // must show the new text.
    screen.rerender(view('dos'));
    expect(screen.getByText('dos')).toBeOnTheScreen();
  });

  it('runs onClose once for the guest, and never for its handle', () => {
    const modal = handle();
    // Closes again from inside onClose, as an owner may do. The count of one below shows that this
    // does not start a second round.
    const onClose = jest.fn(() => modal.current.close());
    render(
      <Shell>
        <Modal ref={modal} closeButton onClose={onClose} />
      </Shell>,
    );
    open(modal);
    act(() => modal.current.close());
    expect(onClose).not.toHaveBeenCalled();

    open(modal);
    press('Cerrar');
    expect(screen.queryByTestId('modal-backdrop')).toBeNull();
    expect(onClose).toHaveBeenCalledTimes(1);
  });

  // A fixed modal keeps its backdrop after the press and any other loses it, so the presence of
  // the backdrop equals fixed.
  it.each([
    [true, 'stays'],
    [false, 'goes'],
  ])('with fixed %s it %s when the backdrop is pressed', fixed => {
    const modal = handle();
    render(
      <Shell>
        <Modal ref={modal} fixed={fixed} />
      </Shell>,
    );
    open(modal);
    fireEvent.press(screen.getByTestId('modal-backdrop'));
    expect(!!screen.queryByTestId('modal-backdrop')).toBe(fixed);
  });

  // The second modal mounts, gets new props, is closed without having been opened and unmounts.
  // None of these steps may clear or replace the data of the first.
  it('is left alone by other modals that mount, redraw, close or go', () => {
    const [first, other] = [handle(), handle()];
    const view = (others: ReactNode) => (
      <Shell>
        <Modal ref={first}>
          <Text>primero</Text>
        </Modal>
        {others}
      </Shell>
    );
    render(view(null));
    open(first);
    screen.rerender(view(<Modal ref={other} closeButton />));
    screen.rerender(view(<Modal ref={other} fixed />));
    act(() => other.current.close());
    screen.rerender(view(null));
    expect(screen.getByText('primero')).toBeOnTheScreen();
  });

  // The host empties the context before it calls onClose. In the reverse order the clean-up would
  // wipe out the modal that onClose has just opened.
  it('can open the next modal from onClose', () => {
    const [first, next] = [handle(), handle()];
    render(
      <Shell>
        <Modal ref={first} closeButton onClose={() => next.current.open()} />
        <Modal ref={next}>
          <Text>siguiente</Text>
        </Modal>
      </Shell>,
    );
    open(first);
    press('Cerrar');
    expect(screen.getByText('siguiente')).toBeOnTheScreen();
  });

  // The extra host comes before the Shell's own in the tree, so it registers first and draws. Once
  // it unmounts, the Shell's host becomes the first and takes over, without the modal being opened
  // again.
  it('is drawn by one host, and by another when that one goes', () => {
    const modal = handle();
    const view = (more: ReactNode) => (
      <Shell>
        {more}
        <Modal ref={modal}>
          <Text>una vez</Text>
        </Modal>
      </Shell>
    );
    render(view(<ModalOverlap />));
    open(modal);
    expect(screen.getAllByText('una vez')).toHaveLength(1);
    screen.rerender(view(null));
    expect(screen.getAllByText('una vez')).toHaveLength(1);
  });
});

describe('AppModal', () => {
  // Closing through the handle must stay silent, while the cross reports once.
  it('runs onClose for its cross only, and tells whether it is open', () => {
    const modal = createRef<AppModalHandle>() as RefObject<AppModalHandle>;
    const onClose = jest.fn();
    render(
      <AppModal ref={modal} onClose={onClose}>
        <Text>hola</Text>
      </AppModal>,
    );
    // Starting from closed, toggle opens.
    act(() => modal.current.toggle());
    expect(modal.current.isOpen).toBe(true);
    act(() => modal.current.close());
    expect(screen.queryByText('hola')).toBeNull();
    expect(onClose).not.toHaveBeenCalled();

    act(() => modal.current.open());
    press('Cerrar');
    expect(screen.queryByText('hola')).toBeNull();
    expect(onClose).toHaveBeenCalledTimes(1);
  });
});
