/*
 * Shows the preview in an iframe of this same page and joins the two windows by messages. The
 * outer window renders `Frame`, which sends settings in and receives actions and themes; the inner
 * one uses `listen` and `tell`. Settings wait until the inner window has said that it is ready.
 */
import { useEffect, useRef, useState } from 'react';

import { type PreviewEvents, type PreviewSettings } from '../settings';
import { type Framing } from './types';

type Message =
  | { type: 'ready' }
  | { type: 'show'; settings: PreviewSettings }
  | { type: 'action'; action: Parameters<PreviewEvents['onAction']>[0] }
  | { type: 'theme'; name: string };

/**
 * Read once at load, so later changes of the address do not alter the iframe's `src` and reload
 * it.
 */
const { origin, search } = window.location;

/** Messages between this page and one window of it; all others are somebody else's. */
function hear(from: () => Window | null | undefined, handle: (message: Message) => void) {
  // The window is asked for at each message, since the iframe's may not exist yet when listening
  // starts.
  const onMessage = ({ source, data, origin: sender }: MessageEvent<Message>) => {
    if (sender === origin && source === from()) handle(data);
  };
  window.addEventListener('message', onMessage);
  return () => window.removeEventListener('message', onMessage);
}

const frameStyle = { width: 390, height: 844, maxHeight: '100%', border: 0 };

function Frame({ settings, onAction, onTheme }: { settings: PreviewSettings } & PreviewEvents) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [isReady, setIsReady] = useState(false);

  useEffect(
    () =>
      hear(
        () => frame.current?.contentWindow,
        message => {
          if (message.type === 'ready') setIsReady(true);
          else if (message.type === 'action') onAction(message.action);
          else if (message.type === 'theme') onTheme(message.name);
        },
      ),
    [onAction, onTheme],
  );
  useEffect(() => {
    // A message sent before the inner page listens would be lost. Once ready, this effect runs
    // again and sends the current settings, then each later change.
    if (!isReady) return;
    const message: Message = { type: 'show', settings };
    frame.current?.contentWindow?.postMessage(message, origin);
  }, [isReady, settings]);

  // With no query, "?" still resolves to this page, where an empty `src` would load a blank one.
  return <iframe ref={frame} title="Historia" src={search || '?'} style={frameStyle} />;
}

const send = (message: Message) => window.parent.postMessage(message, origin);

export const framing: Framing = {
  isFramed: window.parent !== window,
  Frame,
  listen: show => {
    const stop = hear(
      () => window.parent,
      message => message.type === 'show' && show(message.settings),
    );
    // Sent only after the listener is in place, because the outer window answers with the
    // settings.
    send({ type: 'ready' });
    return stop;
  },
  tell: {
    onAction: action => send({ type: 'action', action }),
    onTheme: name => send({ type: 'theme', name }),
  },
};
