/*
 * Holds the app back until the stored session has been looked up. The hook starts the check on
 * mounting and moves through its states: quiet at first, slow when the wait grows long, then
 * failed or over. The component draws a blank screen, a message with its buttons, or the children,
 * according to that state.
 */
import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';

import { Button } from '@/Components/Atoms/Button';
import { Icon } from '@/Components/Atoms/Icon';
import { Link } from '@/Components/Atoms/Link';
import { Loader } from '@/Components/Atoms/Loader';
import { Text } from '@/Components/Atoms/Text';
import { useAppDispatch } from '@/core/store';
import { hideSplash } from '@/platform/splash';
import { Colors, Spacer } from '@/theme';

import { getCurrentUserSessionThunk, isUnanswered } from './session';

/** After this long, people want to know what they are waiting for. */
const PATIENCE = 5000;

/**
 * The dispatched thunk's promise, which also carries the means to call the thunk off.
 */
type Check = Promise<unknown> & { abort: () => void };

/** Finds out who is signed in. `isOver` as soon as that is known, or nobody waits for it any more. */
function useSessionCheck() {
  const dispatch = useAppDispatch();
  const [state, setState] = useState<'quiet' | 'slow' | 'failed' | 'over'>('quiet');
  // The check whose outcome still counts. A ref, because changing it must not cause a render and
  // callbacks need its latest value.
  const running = useRef<Check>(undefined);

  const start = useCallback(() => {
    const check = dispatch(getCurrentUserSessionThunk({ requiresBBLLVelari: true }));
    running.current = check;
    const timer = setTimeout(() => setState('slow'), PATIENCE);
    // A thunk's promise resolves even when the thunk fails, with an action that holds `error`, so
    // no catch is needed here.
    void check.then(outcome => {
      clearTimeout(timer);
      // The timer is cleared before this test, so that an abandoned check cannot turn the state to
      // "slow" later. An outcome that is no longer awaited then ends here.
      if (running.current !== check) return;
      // Only a failure without an answer offers another try. Any other failure settles the matter,
      // and the app opens.
      setState('error' in outcome && isUnanswered(outcome.error) ? 'failed' : 'over');
    });
  }, [dispatch]);
  const stop = useCallback(() => {
    // Aborting settles the promise later; by then `running` is empty, so the outcome is ignored.
    running.current?.abort();
    running.current = undefined;
  }, []);
  useEffect(() => {
    start();
    return stop;
  }, [start, stop]);

  return {
    state,
    // Goes straight to "slow", since the person is already looking at the message and a return to
    // "quiet" would blank the screen.
    tryAgain: () => {
      setState('slow');
      start();
    },
    /** The session stays on the phone: the next start asks again. */
    goOn: () => {
      // Must come first: a check left running could still set "failed" and take the app away
      // again.
      stop();
      setState('over');
    },
  };
}

/** Restores the member session before it shows the app. */
export function MemberStart({ children }: { children: ReactNode }) {
  const { state, tryAgain, goOn } = useSessionCheck();
  const isTold = state === 'slow' || state === 'failed';
  // The splash goes only once there is a message to show; during "quiet" this component leaves it
  // alone.
  useEffect(() => {
    if (isTold) hideSplash();
  }, [isTold]);

  if (state === 'over') return children;
  if (!isTold) return <View style={styles.screen} />;
  return (
    <View style={[styles.screen, styles.told]}>
      <StatusBar barStyle="light-content" />
      <View role="alert" style={styles.message}>
        {state === 'slow' ? (
          <Loader visible size="large" />
        ) : (
          <Icon iconName="cloud-slash" fill={white} width={80} height={80} />
        )}
        <Text.Heading size="s" strong level={1} color={white} style={styles.text}>
          {state === 'slow' ? 'Estamos cargando tus datos' : 'No hemos podido cargar tus datos'}
        </Text.Heading>
        <Text.Body size="m" color={white} style={styles.text}>
          {state === 'slow'
            ? 'Está tardando más de lo habitual.'
            : 'Comprueba tu conexión y vuelve a intentarlo. Tu sesión sigue guardada.'}
        </Text.Body>
      </View>
      {state === 'failed' && <Button duduv strong label="Volver a intentar" onPress={tryAgain} />}
      <Link white size="l" label="Continuar sin iniciar sesión" onPress={goOn} />
    </View>
  );
}

/**
 * Declared below the component that uses it, which works because the component reads it on
 * rendering, after the module has loaded.
 */
const { white } = Colors.general.neutral;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.club.gradients.onboarding.start },
  told: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacer.spacer24,
    padding: Spacer.spacer24,
  },
  message: { alignItems: 'center', gap: Spacer.spacer16 },
  text: { textAlign: 'center' },
});
