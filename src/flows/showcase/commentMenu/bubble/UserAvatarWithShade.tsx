import { memo } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import Svg, { Circle, Defs, RadialGradient, Stop } from 'react-native-svg';
import { UserOrNFTAvatar } from '@/components/avatars/UserOrNFTAvatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useUniqueSvgElementId } from '@/components/layout/useUniqueSvgElementId';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';

interface UserAvatarWithShadeProps {
  profile: Partial<Profile>;
  size: number;
  style?: StyleProp<ViewStyle>;
  defaultAvatarTextStyle?: StyleProp<TextStyle>;
  onPress?: (profile: Partial<Profile>) => void;
}

/** A user's avatar on a soft dark disc, so that it stands out from the bubble. */
export const UserAvatarWithShade = memo(
  ({ profile, size, style, defaultAvatarTextStyle, onPress }: UserAvatarWithShadeProps) => {
    const { rpx } = useResponsiveContext();
    const [shadeId, shade] = useUniqueSvgElementId();
    const square = rpx(56);
    const disc = square - rpx(4);
    return (
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={screenNameOrNicknameWithInitial(profile)}
        onPress={() => onPress?.(profile)}
        style={[styles.square, { width: square, height: square }, style]}
      >
        <Svg width={square} height={square} viewBox="0 0 2 2" style={StyleSheet.absoluteFill}>
          <Defs>
            <RadialGradient id={shadeId} gradientUnits="userSpaceOnUse" cx={1} cy={1} fx={1} fy={1} r={1}>
              <Stop offset={0.8} stopColor="#000" stopOpacity={1} />
              <Stop offset={0.94} stopColor="#000" stopOpacity={0} />
            </RadialGradient>
          </Defs>
          <Circle cx={1} cy={1} r={1} fill={shade} />
        </Svg>
        <View style={[styles.disc, { width: disc, height: disc, borderRadius: disc / 2 }]}>
          <UserOrNFTAvatar
            profile={profile}
            nftUrl={profile.nftImageUrl}
            size={size}
            defaultAvatarTextStyle={defaultAvatarTextStyle}
          />
        </View>
      </TouchableOpacity>
    );
  },
);

const styles = StyleSheet.create({
  square: { flexGrow: 0, flexShrink: 0, alignItems: 'center', justifyContent: 'center' },
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.5)' },
});
