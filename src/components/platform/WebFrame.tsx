import { Linking } from 'react-native';
import { WebView } from 'react-native-webview';
import { onErrorAlert } from '@/services/errors/onErrorAlert';

export interface WebFrameProps {
  uri: string;
  title: string;
  /** Asked before an address is followed; false keeps the page. */
  onFollow: (address: string) => boolean;
  /** From 0 to 1. */
  onProgress: (progress: number) => void;
  onLoadEnd: () => void;
  onError: () => void;
}

/** The package itself first asks whether anything opens these, which Android answers with no. */
const contacts = ['mailto:*', 'tel:*'];

/** Another web page within a page of the app. */
export const WebFrame = ({ uri, title, onFollow, onProgress, onLoadEnd, onError }: WebFrameProps) => (
  <WebView
    source={{ uri }}
    accessibilityLabel={title}
    originWhitelist={['http://*', 'https://*', ...contacts]}
    onShouldStartLoadWithRequest={({ url }) => {
      if (!/^(mailto|tel):/.test(url)) return onFollow(url);
      Linking.openURL(url).catch(onErrorAlert);
      return false;
    }}
    onLoadProgress={({ nativeEvent }) => onProgress(nativeEvent.progress)}
    onLoad={onLoadEnd}
    onError={onError}
  />
);
