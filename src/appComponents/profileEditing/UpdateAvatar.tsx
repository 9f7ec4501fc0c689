import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { CameraIcon } from '@/components/icons/CameraIcon';
import { dropShadow } from '@/components/layout/dropShadow';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { FontFamily } from '@/components/look/FontFamily';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import type { ProfileNames } from '@/domain/profile/Profile';

interface UpdateAvatarProps {
  /** Provides the initials that show if there is no picture. */
  profile?: ProfileNames | null;
  avatar?: string | null;
  /** Called with the local URI of the chosen photo. */
  update: (uri: string) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A profile's picture, with a button that opens the camera to replace it. */
export const UpdateAvatar = ({ profile, avatar, update, disabled, style }: UpdateAvatarProps) => {
  const { rpx } = useResponsiveContext();
  const { push } = useAppModalNavigation();
  const initials = { fontFamily: FontFamily.SemiBold, fontSize: rpx(21), lineHeight: rpx(28) };
  return (
    <View style={[styles.row, { gap: rpx(10) }, style]}>
      <Avatar
        avatar={avatar}
        size={rpx(70)}
        style={styles.picture}
        fallback={profile ? <DefaultAvatar profile={profile} textStyle={initials} /> : undefined}
      />
      <TouchableOpacity
        role="button"
        aria-label="Change picture"
        disabled={disabled}
        onPress={() => push('_camera', { title: 'Profile', type: 'photo', onSelected: update })}
        style={[styles.button, { width: rpx(50), height: rpx(50), borderRadius: rpx(25) }]}
      >
        <CameraIcon size={rpx(28)} fill={Colors.Gray7} />
      </TouchableOpacity>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  picture: dropShadow(0, 2, 8, 'rgba(0, 0, 0, 0.16)'),
  button: { alignItems: 'center', justifyContent: 'center', borderWidth: 2, borderColor: Colors.Gray7 },
});
