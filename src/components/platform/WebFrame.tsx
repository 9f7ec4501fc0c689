import { WebView } from 'react-native-webview';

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

/** Another web page within a page of the app. */
export const WebFrame = ({ uri, title, onFollow, onProgress, onLoadEnd, onError }: WebFrameProps) => (
  <WebView
    source={{ uri }}
    accessibilityLabel={title}
    onShouldStartLoadWithRequest={({ url }) => onFollow(url)}
    onLoadProgress={({ nativeEvent }) => onProgress(nativeEvent.progress)}
    onLoad={onLoadEnd}
    onError={onError}
  />
);
