import type { GestureResponderEvent } from 'react-native';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';

interface AnchorProps {
  title: string;
  href: string;
  /** Opens a page of the app instead of following `href`. */
  onPress?: () => void;
}

/** A link of the footer. */
export const Anchor = ({ title, href, onPress }: AnchorProps) => {
  const link = { href, hrefAttrs: onPress ? undefined : { target: '_blank', rel: 'noopener' } };
  const press = (event: GestureResponderEvent) => {
    event.preventDefault();
    onPress?.();
  };
  return (
    <TouchableOpacity accessibilityRole="link" {...link} onPress={onPress && press} style={styles.anchor}>
      <Typography.Text size={13} lineHeight={24} color={useTheme().colors.primaryLightColor}>
        {title}
      </Typography.Text>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({ anchor: { minWidth: 170, height: 24 } });
