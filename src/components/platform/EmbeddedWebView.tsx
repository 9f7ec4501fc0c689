import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { UserInterfaceIdiomProvider } from '@/components/layout/UserInterfaceIdiomProvider';
import { Colors } from '@/components/look/Colors';
import { useStatusBarStyle } from '@/components/navigation/useStatusBarStyle';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useAuthToken } from '@/services/session/useAuthToken';
import { urlWithToken } from './urlWithToken';
import { WebFrame } from './WebFrame';

export interface EmbeddedWebViewProps {
  uri: string;
  title: string;
  /** True for a page of the sellers' dashboard: waits for the user's token, and signs the user in with it. */
  mustToken?: boolean;
  /** Called after each load, also of pages that the user opens from the first one. */
  onPageViewed?: (events: AnalyticEvents) => void;
}

interface PageProps {
  uri: string;
  title: string;
  token?: string;
  onLoaded: () => void;
}

const Page = ({ uri, title, token, onLoaded }: PageProps) => {
  const [url, setUrl] = useState(() => urlWithToken(uri, token));
  const width = useSharedValue(0);
  const progress = useSharedValue(0);
  const bar = useAnimatedStyle(() => ({
    opacity: width.value ? 1 : 0,
    transform: [{ translateX: (progress.value - 1) * width.value }],
  }));
  const endLoad = () => {
    progress.value = 0;
  };
  return (
    <View
      style={styles.page}
      onLayout={({ nativeEvent }) => {
        width.value = nativeEvent.layout.width;
      }}
    >
      <WebFrame
        uri={url}
        title={title}
        onFollow={(next) => {
          const allowed = urlWithToken(next, token);
          if (allowed !== next) setUrl(allowed);
          return allowed === next;
        }}
        onProgress={(reached) => {
          progress.value = withTiming(reached, { duration: 250 });
        }}
        onLoadEnd={() => {
          endLoad();
          onLoaded();
        }}
        onError={endLoad}
      />
      <Animated.View style={[styles.bar, bar]} pointerEvents="none" />
    </View>
  );
};

/** A web page in the app, under the app's own header. */
export const EmbeddedWebView = ({ uri, title, mustToken = false, onPageViewed }: EmbeddedWebViewProps) => {
  const navigation = useNavigation();
  useStatusBarStyle('dark');
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  const [token] = useAuthToken();
  if (mustToken && !token) return null;
  return (
    <UserInterfaceIdiomProvider name="embedded-webview" userInterfaceStyle="light">
      <Page
        uri={uri}
        title={title}
        token={mustToken ? token : undefined}
        onLoaded={() => onPageViewed?.(AnalyticEvents.default)}
      />
    </UserInterfaceIdiomProvider>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: 'white' },
  bar: { position: 'absolute', top: 0, left: 0, right: 0, height: 3, backgroundColor: Colors.Purple },
});
