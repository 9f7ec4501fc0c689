import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { Profile } from '@/domain/profile/Profile';
import { Bio } from './Bio';

interface ProfileBuyerInfoProps {
  profile: Profile;
  style?: StyleProp<ViewStyle>;
}

export const ProfileBuyerInfo = ({ profile, style }: ProfileBuyerInfoProps) => {
  const bio = profile.bio?.trim();
  return bio ? (
    <View style={style}>
      <Bio>{bio}</Bio>
    </View>
  ) : null;
};
