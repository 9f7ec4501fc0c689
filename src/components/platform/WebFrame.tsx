import { Linking } from 'react-native';
import { WebView } from 'react-native-webview';
import { onErrorAlert } from '@/services/errors/onErrorAlert';

export interface WebFrameProps {
  uri: string;
  title: string;
  /** Called before a link is opened. Return false to stay on the page. */
  onFollow: (address: string) => boolean;
  /** Called with the progress from 0 to 1. */
  onProgress: (progress: number) => void;
  onLoadEnd: () => void;
  onError: () => void;
}

/** Without these, the package would first check whether an app can open such links, and on Android that check fails. */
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
