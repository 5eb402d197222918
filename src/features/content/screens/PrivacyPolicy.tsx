import { useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { tagsStylesCajetin } from '@/Components/Molecules/ConsentBox';
import { Spacer } from '@/theme';

import { LegalPage } from './LegalPage';

/** In full, the text whose summary stood in the consent box that opened it. */
export function PrivacyPolicy() {
  const { body } = (useRoute().params ?? {}) as { body?: string };
  return (
    <LegalPage html={body} failed={!body} tagsStyles={tagsStylesCajetin} style={styles.text} />
  );
}

const styles = StyleSheet.create({ text: { padding: Spacer.spacer24 } });
