import { Linking } from 'react-native';
import { WebView } from 'react-native-webview';
import { onErrorAlert } from '@/services/errors/onErrorAlert';

export interface HtmlFrameProps {
  html: string;
  title: string;
}

const follow = ({ url, isTopFrame }: { url: string; isTopFrame?: boolean }) => {
  if (isTopFrame === false || !/^(https?|mailto|tel):/.test(url)) return true;
  Linking.openURL(url).catch(onErrorAlert);
  return false;
};

/** Shows an HTML page from an outside source. No script runs in it, and its links open outside the app. */
export const HtmlFrame = ({ html, title }: HtmlFrameProps) => (
  <WebView
    source={{ html }}
    accessibilityLabel={title}
    originWhitelist={['*']}
    javaScriptEnabled={false}
    showsHorizontalScrollIndicator={false}
    onShouldStartLoadWithRequest={follow}
  />
);
