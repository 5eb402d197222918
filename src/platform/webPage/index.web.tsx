import { useEffect, useEffectEvent, useRef } from 'react';

import type { WebPageComponent } from './types';
import { usePatience } from './usePatience';

export type { PageState, WebPageComponent, WebPageProps } from './types';

/** How long after it has loaded a page may take to report itself. */
const REPORT_MS = 1000;

interface Report {
  address: string;
  canGoBack: boolean;
}

/** A page may tell only of addresses of its own origin. */
const isReport = (data: unknown, origin: string): data is Report => {
  const { address } = Object(data) as Partial<Report>;
  return typeof address === 'string' && URL.canParse(address) && new URL(address).origin === origin;
};

/**
 * Browsers hide a frame's address, so the pages of the local back end report theirs. What doesn't
 * report itself isn't one of them.
 */
export const WebPage: WebPageComponent = ({ address, title, onPage }) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const hasReported = useRef(false);
  const stopWaiting = usePatience(onPage);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const receive = useEffectEvent(({ source, origin, data }: MessageEvent) => {
    if (source !== frame.current?.contentWindow || !isReport(data, origin)) return;
    hasReported.current = true;
    onPage({ address: data.address, canGoBack: data.canGoBack === true, hasFailed: false });
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => {
      window.removeEventListener('message', listener);
      clearTimeout(timer.current);
    };
  }, []);

  const onLoad = () => {
    stopWaiting();
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      if (!hasReported.current) onPage({ address: '', canGoBack: false, hasFailed: true });
      hasReported.current = false;
    }, REPORT_MS);
  };
  return (
    <iframe
      ref={frame}
      src={address}
      title={title}
      sandbox="allow-scripts allow-same-origin allow-forms"
      onLoad={onLoad}
      style={{ flex: 1, width: '100%', border: 0 }}
    />
  );
};
