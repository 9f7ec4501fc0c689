import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { UserOrNFTAvatar } from '@/components/avatars/UserOrNFTAvatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import { SnackbarBase, type SnackbarBaseProps } from '@/components/snackbar/SnackbarBase';
import { useSnackbarStylePresets } from '@/components/snackbar/useSnackbarStylePresets';
import type { Profile } from '@/domain/profile/Profile';

export interface NewNotificationData {
  from_profile: Partial<Profile>;
  host_profile?: Profile;
  content: string;
  /** The show's title. */
  title: string;
}

interface NewNotificationProps extends Omit<SnackbarBaseProps, 'children'> {
  data: NewNotificationData;
  actions: { title: string; onPress: () => void }[];
}

/** A card with two rows: a user with a text, and the show that it is about. */
export const NewNotification = ({ data, actions, ...card }: NewNotificationProps) => {
  const { from_profile: from, host_profile: host, content, title } = data;
  const { rpx } = useResponsiveContext();
  const { primaryDarkColor } = useTheme().colors;
  const row = [
    styles.row,
    useSnackbarStylePresets().default.contentContainer,
    { minHeight: rpx(44), gap: rpx(10) },
  ];
  return (
    <SnackbarBase {...card}>
      <View style={row}>
        <UserOrNFTAvatar profile={from} size={rpx(30)} />
        <View style={styles.words}>
          <Typography.Label semiBold color={Colors.Black} numberOfLines={1}>
            {[from.firstName, from.lastName].filter(Boolean).join(' ')}
            {!!from.username && (
              <Typography.Label size={12} color={Colors.Gray3}>{` @${from.username}`}</Typography.Label>
            )}
          </Typography.Label>
          <Typography.Label color={Colors.Black} numberOfLines={1}>
            {content}
          </Typography.Label>
        </View>
      </View>
      <View style={[row, styles.show]}>
        {host && <UserOrNFTAvatar profile={host} size={rpx(24)} />}
        <Typography.Label color={Colors.Black} numberOfLines={1} style={styles.title}>
          {title}
        </Typography.Label>
        {actions.map((action) => (
          <TouchableOpacity
            key={action.title}
            accessibilityRole="button"
            hitSlop={12}
            onPress={action.onPress}
          >
            <Typography.Label bold color={primaryDarkColor}>
              {action.title}
            </Typography.Label>
          </TouchableOpacity>
        ))}
      </View>
    </SnackbarBase>
  );
};

const styles = StyleSheet.create({
  row: { width: 400, maxWidth: '100%', flexDirection: 'row', alignItems: 'center' },
  words: { flex: 1, gap: 2 },
  title: { flex: 1 },
  show: { backgroundColor: Colors.Gray6 },
});
