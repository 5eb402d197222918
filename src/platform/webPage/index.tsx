import { Platform, View } from 'react-native';
import { WebView } from 'react-native-webview';

import { AboveKeyboard } from '../keyboard';
import type { WebPageComponent } from './types';
import { usePatience } from './usePatience';

export type { PageState, WebPageComponent, WebPageProps } from './types';

const Nothing = () => <View />;

/** A page of another service inside the app. Addresses of other kinds go to the application they name. */
export const WebPage: WebPageComponent = ({ address, title, origins, onPage }) => {
  const stopWaiting = usePatience(onPage);
  const report =
    (hasFailed: boolean) =>
    ({ nativeEvent: { url, canGoBack } }: { nativeEvent: { url: string; canGoBack: boolean } }) => {
      stopWaiting();
      onPage({ address: url, canGoBack, hasFailed });
    };
  return (
    // An iPhone's pages make room by themselves.
    <AboveKeyboard enabled={Platform.OS === 'android'}>
      <WebView
        source={{ uri: address }}
        originWhitelist={origins}
        accessibilityLabel={title}
        onLoad={report(false)}
        onError={report(true)}
        onHttpError={report(true)}
        renderError={Nothing}
      />
    </AboveKeyboard>
  );
};
