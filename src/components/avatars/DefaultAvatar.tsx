import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { KesImage, type KesImageStyle } from '@/components/images/KesImage';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { ProfileNames } from '@/domain/profile/Profile';
import { profileDisplayTextForAvatarFallback } from '@/domain/profile/profileDisplayTextForAvatarFallback';
import { kDefaultAvatarUri } from './kDefaultAvatarUri';

interface DefaultAvatarProps {
  displayName?: string;
  profile?: ProfileNames | null;
  style?: KesImageStyle;
  textStyle?: StyleProp<TextStyle>;
}

/** Shows the initials of a user who has no picture. Fills its parent. */
export const DefaultAvatar = ({ displayName, profile, style, textStyle }: DefaultAvatarProps) => (
  <KesImage uri={kDefaultAvatarUri} style={[styles.fill, style]}>
    <Typography.Text semiBold size={10} lineHeight={14} align="center" color={Colors.White} style={textStyle}>
      {displayName ?? profileDisplayTextForAvatarFallback(profile)}
    </Typography.Text>
  </KesImage>
);

const styles = StyleSheet.create({
  fill: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
});
