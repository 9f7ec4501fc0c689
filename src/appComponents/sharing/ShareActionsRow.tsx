import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { FacebookIcon } from '@/components/icons/facebookIcons';
import { ShareIcon } from '@/components/icons/ShareIcon';
import type { IconProps } from '@/components/icons/useSvgProps';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import { kShareSheetActionButtonSize } from './kShareSheetActionButtonSize';
import { InstagramIcon, LinkIcon, MailIcon, MessageIcon, TwitterIcon } from './shareChannelIcons';

interface Channel {
  label: string;
  Icon: ComponentType<IconProps>;
  color: string;
  iconColor?: string;
}

const channels = {
  onPressLink: { label: 'Copy Link', Icon: LinkIcon, color: '#000', iconColor: '#E4FF5F' },
  onPressSMS: { label: 'Message', Icon: MessageIcon, color: '#34C759' },
  onPressInstagram: { label: 'Instagram', Icon: InstagramIcon, color: '#D6336C' },
  onPressFacebook: { label: 'Facebook', Icon: FacebookIcon, color: '#1877F2' },
  onPressTwitter: { label: 'Twitter', Icon: TwitterIcon, color: '#1D9BF0' },
  onPressEmail: { label: 'Email', Icon: MailIcon, color: '#6B4EFF' },
  onPressMore: { label: 'More', Icon: ShareIcon, color: '#EDEDF0', iconColor: '#000' },
} satisfies Record<string, Channel>;

type Handlers = { [Name in keyof typeof channels]?: () => unknown };
const names = Object.keys(channels) as (keyof typeof channels)[];

interface ShareActionsRowProps extends Handlers {
  style?: StyleProp<ViewStyle>;
}

/** A row of round buttons, one for each way to share that has a handler. */
export const ShareActionsRow = ({ style, ...handlers }: ShareActionsRowProps) => {
  const { rpx } = useResponsiveContext();
  const side = rpx(kShareSheetActionButtonSize);
  return (
    <View style={[styles.row, style]}>
      {names.map((name) => {
        const onPress = handlers[name];
        const { label, Icon, color, iconColor = '#fff' }: Channel = channels[name];
        return (
          onPress && (
            <TouchableOpacity
              key={name}
              accessibilityRole="button"
              aria-label={label}
              onPress={() => void onPress()}
              style={[styles.channel, { width: side + rpx(11) }]}
            >
              <View
                style={[
                  styles.circle,
                  { width: side, height: side, borderRadius: side / 2, backgroundColor: color },
                ]}
              >
                <Icon size={rpx(21)} fill={iconColor} />
              </View>
              <Typography.Text medium size={rpx(9.5)} lineHeight={rpx(13)} mt={rpx(5)} numberOfLines={1}>
                {label}
              </Typography.Text>
            </TouchableOpacity>
          )
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  channel: { alignItems: 'center' },
  circle: { alignItems: 'center', justifyContent: 'center' },
});
