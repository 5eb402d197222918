import { StyleSheet } from 'react-native';
import { useRoute } from '@/core/navigation';

import { tagsStylesCajetin } from '@/Components/Molecules/ConsentBox';
import { Spacer } from '@/theme';

import { LegalPage } from './LegalPage';

/** In full, the text whose summary stood in the consent box that opened it. */
export function PrivacyPolicy() {
  const { body } = useRoute<'PRIVACY_POLICY'>().params ?? {};
  return (
    <LegalPage html={body} failed={!body} tagsStyles={tagsStylesCajetin} style={styles.text} />
  );
}

const styles = StyleSheet.create({ text: { padding: Spacer.spacer24 } });
