import { BlurView } from 'expo-blur';
import { memo } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Typography } from '@/components/look/Typography';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import {
  kAnyVideoDefaultProfileAvatarSize,
  kAnyVideoDefaultProfileTitleFontSize,
  kAnyVideoDefaultProfileTitleLineHeight,
  kAnyVideoDefaultProfileTitleNumberOfLines,
} from './anyVideoCardMetrics';

export interface AnyVideoProfileStyles {
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  avatarStyle?: StyleProp<ViewStyle>;
  nameStyle?: StyleProp<ViewStyle>;
  nameTextStyle?: StyleProp<TextStyle>;
  numberOfLines?: number;
}

interface AnyVideoProfileProps extends AnyVideoProfileStyles {
  profile: Profile;
  withBlurContainer?: boolean;
  onPress?: (profile: Profile) => void;
}

/** A small avatar and name, usually those of the video's author. */
export const AnyVideoProfile = memo((props: AnyVideoProfileProps) => {
  const { profile, withBlurContainer, onPress, style, avatarStyle, nameStyle, nameTextStyle } = props;
  const { containerStyle = withBlurContainer ? undefined : style } = props;
  const { numberOfLines = kAnyVideoDefaultProfileTitleNumberOfLines } = props;
  const { rpx } = useResponsiveContext();
  const letters = { fontSize: rpx(kAnyVideoDefaultProfileTitleFontSize) };
  const content = (
    <TouchableOpacity
      accessibilityRole="link"
      disabled={!onPress}
      onPress={() => onPress?.(profile)}
      style={[styles.row, containerStyle]}
    >
      <Avatar
        avatar={profile.avatar}
        size={rpx(kAnyVideoDefaultProfileAvatarSize)}
        fallback={<DefaultAvatar profile={profile} textStyle={letters} />}
        style={[{ marginRight: rpx(3) }, avatarStyle]}
      />
      <View style={[styles.name, { marginRight: rpx(5) }, nameStyle]}>
        <Typography.Text
          semiBold
          size={rpx(kAnyVideoDefaultProfileTitleFontSize)}
          lineHeight={rpx(kAnyVideoDefaultProfileTitleLineHeight)}
          numberOfLines={numberOfLines}
          style={nameTextStyle}
        >
          {screenNameOrNicknameWithInitial(profile)}
        </Typography.Text>
      </View>
    </TouchableOpacity>
  );
  if (!withBlurContainer) return content;
  return (
    <BlurView tint="dark" intensity={90} style={[styles.blur, { borderRadius: rpx(12) }, style]}>
      {content}
    </BlurView>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 0, maxWidth: '100%', overflow: 'hidden' },
  name: { flexShrink: 1 },
  blur: { flexShrink: 0, alignSelf: 'flex-start', maxWidth: '100%', overflow: 'hidden' },
});
