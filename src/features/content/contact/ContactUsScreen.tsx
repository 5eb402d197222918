/*
 * Shows the contact form as a web page inside the app, with a loader over it and a retry view in
 * its place when it fails. The page's reports move one state between loading, shown and failed,
 * and that state alone decides what is drawn.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { LoadFailed } from '@/Components/Molecules/LoadFailed';
import { Header } from '@/Components/Organisms/Header';
import { config } from '@/core/config';
import { useGoBack } from '@/core/navigation';
import { type PageState, WebPage } from '@/platform/webPage';
import { Colors, Spacer } from '@/theme';

const { neutral } = Colors.general;

/** Writes to customer service, on a page of the content service. */
export function ContactUsScreen() {
  const goBack = useGoBack();
  // The web page stays mounted from 'loading' to 'shown', with the loader merely lying over it.
  // Failure takes it out of the tree, so a retry, which sets 'loading', mounts a new one that
  // starts over. Until then 'failed' holds: a report of failure followed by one without leaves the
  // state at 'failed', where the second alone would have given 'shown'.
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  // Splitting this at the slashes and keeping three pieces leaves the scheme, an empty piece and
  // the host, which joined again are the page's origin without its path.
  const address = `${config('CMS_IMAGES_URL')}/contacto/app`;

  // An error's own page counts as loaded, too.
  const follow = ({ hasFailed }: PageState) =>
    setState(held => (hasFailed || held === 'failed' ? 'failed' : 'shown'));
  return (
    <SafeAreaView edges={['bottom']} style={styles.screen}>
      <Header white size="medium" title="Contáctanos" backAction={goBack} />
      <View style={styles.lead}>
        <Text.Body size="m" strong>
          Estamos para escucharte
        </Text.Body>
        <Text.Body size="s" color={neutral[500]}>
          Envíanos tu consulta o comentario
        </Text.Body>
      </View>
      {state === 'failed' ? (
        <LoadFailed onRetry={() => setState('loading')} style={styles.failed} />
      ) : (
        <View style={styles.page}>
          <WebPage
            address={address}
            title="Formulario de contacto"
            // Whatever else the page links to opens outside.
            origins={[address.split('/', 3).join('/')]}
            onPage={follow}
          />
          <Loader visible={state === 'loading'} fullscreen size="large" label="Procesando..." />
        </View>
      )}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: neutral.white },
  lead: {
    gap: Spacer.spacer8,
    marginTop: Spacer.spacer24,
    marginBottom: Spacer.spacer8,
    marginHorizontal: Spacer.spacer24,
  },
  page: { flex: 1 },
  failed: { flex: 1, justifyContent: 'center', padding: Spacer.spacer24 },
});
