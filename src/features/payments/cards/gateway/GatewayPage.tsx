import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/Components/Atoms/Loader';
import { LoadFailed } from '@/Components/Molecules/LoadFailed';
import { type PageState, WebPage } from '@/platform/webPage';
import { Spacer } from '@/theme';

import { gatewayOrigins, resultOf } from './pages';

interface GatewayPageProps {
  address: string;
  /** Called once. A page that can go back was left on purpose. */
  onResult: (result: 'ok' | 'ko', canGoBack: boolean) => void;
  /** What must be known before the page opens again; false when it must not. */
  beforeRetry?: () => Promise<boolean>;
}

/** A page of the card gateway, until it leads to its result. */
export function GatewayPage({ address, onResult, beforeRetry }: GatewayPageProps) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const [attempt, setAttempt] = useState(0);
  const isOver = useRef(false);

  const follow = (page: PageState) => {
    if (isOver.current) return;
    const result = resultOf(page.address);
    if (result) {
      isOver.current = true;
      onResult(result, page.canGoBack);
    } else {
      // An error's own page counts as loaded, too.
      setState(held => (page.hasFailed || held === 'failed' ? 'failed' : 'shown'));
    }
  };
  const retry = async () => {
    setState('loading');
    if (beforeRetry && !(await beforeRetry())) return;
    setAttempt(count => count + 1);
  };

  if (state === 'failed') return <LoadFailed onRetry={() => void retry()} style={styles.failed} />;
  return (
    <View style={styles.page}>
      <WebPage
        key={attempt}
        address={address}
        title="Ardell Velari"
        origins={gatewayOrigins()}
        onPage={follow}
      />
      <Loader visible={state === 'loading'} fullscreen size="medium" />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignSelf: 'stretch' },
  failed: { flex: 1, justifyContent: 'center', padding: Spacer.spacer24 },
});
