import { memo } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
} from 'react-native';
import { FontFamily } from '@/components/look/FontFamily';
import { openWebPage } from '@/components/platform/openWebPage';
import { onErrorAlert } from '@/services/errors/onErrorAlert';

export interface TouchableLinkProps extends Omit<TouchableOpacityProps, 'onPress'> {
  /** Opens in a browser. `onPress` is called only for links without a URL. */
  url?: string;
  text?: string;
  textDecorationLine?: TextStyle['textDecorationLine'];
  textStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
}

export const TouchableLink = memo(
  ({
    url,
    text,
    textDecorationLine = 'none',
    textStyle,
    onPress,
    style,
    children,
    ...touchable
  }: TouchableLinkProps) => (
    <TouchableOpacity
      accessibilityRole="link"
      {...touchable}
      onPress={() => (url ? openWebPage(url).catch(onErrorAlert) : onPress?.())}
      style={[!!children && styles.row, style]}
    >
      {text !== undefined && <Text style={[styles.text, { textDecorationLine }, textStyle]}>{text}</Text>}
      {children}
    </TouchableOpacity>
  ),
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: { fontFamily: FontFamily.Normal, color: '#8c8c8c' },
});
