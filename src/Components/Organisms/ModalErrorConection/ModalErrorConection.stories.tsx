/*
 * Catalogue story that shows the connection dialog five seconds after mounting, drawn by the
 * ModalOverlap beside it.
 */
import { useEffect, useState } from 'react';
import { Text } from 'react-native';

import { type Story, type StoryFile } from '@/catalogue/story';

import { ModalErrorConection } from '.';
import { ModalOverlap } from '../ModalOverlap';

const file: StoryFile = { title: 'Organisms/ModalErrorConection', component: ModalErrorConection };
export default file;

/**
 * Without canGoBack the dialog's button closes it and does not navigate.
 */
export const Basic: Story = function Basic() {
  const [visible, setVisible] = useState(false);
  useEffect(() => {
    // Cleared on unmount, so the timer cannot set state on a story that has gone.
    const timer = setTimeout(() => setVisible(true), 5000);
    return () => clearTimeout(timer);
  }, []);
  return (
    <>
      <Text>El modal se ejecuta despues de 5 segundo</Text>
      <ModalErrorConection visible={visible} />
      <ModalOverlap />
    </>
  );
};
