import {
  type KeyboardAvoidingViewProps,
  // biome-ignore lint/style/noRestrictedImports: this is the one place that may use it.
  KeyboardAvoidingView as NativeView,
  Platform,
} from 'react-native';
import { useIsKeyboardShown } from './useIsKeyboardShown';

/** When the keyboard goes, Android tells a wrong height, and React Native's own view would keep a gap. */
export const KeyboardAvoidingView = ({ enabled = true, ...props }: KeyboardAvoidingViewProps) => {
  const isHeightRight = useIsKeyboardShown() || Platform.OS !== 'android';
  return <NativeView enabled={enabled && isHeightRight} {...props} />;
};
