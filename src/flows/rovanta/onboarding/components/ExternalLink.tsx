import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { openWebPage } from '@/components/platform/openWebPage';
import { openInBrowser } from '@/flows/rovanta/openInBrowser';
import { onErrorAlert } from '@/services/errors/onErrorAlert';

const LINK_COLOR = 'rgba(204, 255, 0, 1)';

const Arrow = drawIcon({
  grid: [18, 19],
  size: [16, 16],
  fill: LINK_COLOR,
  shapes: (color) => (
    <LinePath d="M3 14.5v-2a5 5 0 0 1 5-5h7M11.5 4l3.5 3.5-3.5 3.5" color={color} width={1.5} />
  ),
});

interface ExternalLinkProps {
  title: string;
  url?: string;
  /** Opens the page in the system's browser instead of over the app. */
  openUrlInExternalBrowser?: boolean;
  /** For a link without a `url`. */
  onPress?: () => void;
  arrow?: boolean;
  style?: StyleProp<ViewStyle>;
}

export const ExternalLink = ({
  title,
  url,
  openUrlInExternalBrowser,
  onPress,
  arrow = true,
  style,
}: ExternalLinkProps) => {
  const { rpx } = useResponsiveContext();
  const open = openUrlInExternalBrowser ? openInBrowser : openWebPage;
  return (
    <TouchableOpacity
      accessibilityRole={onPress ? 'button' : 'link'}
      hitSlop={8}
      onPress={() => (url ? open(url).catch(onErrorAlert) : onPress?.())}
      style={[styles.link, { gap: rpx(4) }, style]}
    >
      <Typography.Text semiBold size={rpx(12)} color={LINK_COLOR}>
        {title}
      </Typography.Text>
      {arrow && <Arrow size={rpx(16)} />}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
});
