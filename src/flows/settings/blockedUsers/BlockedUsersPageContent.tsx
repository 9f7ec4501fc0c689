import { FlatList, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useMyBlockedUsers } from '@/appComponents/commonActions/useMyBlockedUsers';
import { useOpenUserProfile } from '@/appComponents/commonActions/useOpenUserProfile';
import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import { Avatar } from '@/components/avatars/Avatar';
import { avatarImageSizeConsts } from '@/components/avatars/avatarImageSizeConsts';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { BottomSpacer } from '@/components/lists/BottomSpacer';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import type { Profile } from '@/domain/profile/Profile';

const BlockedUserRow = ({ profile }: { profile: Profile }) => {
  const { rpx } = useResponsiveContext();
  const openProfile = useOpenUserProfile({ profile });
  return (
    <TouchableOpacity
      role="button"
      onPress={() => openProfile()}
      style={[styles.row, { gap: rpx(12), paddingVertical: rpx(12), paddingHorizontal: rpx(16) }]}
    >
      <Avatar
        avatar={profile.avatar}
        size={avatarImageSizeConsts.small}
        fallback={<DefaultAvatar profile={profile} />}
      />
      <Typography.Text semiBold numberOfLines={1} style={styles.fill}>
        {nicknameWithInitial(profile)}
      </Typography.Text>
    </TouchableOpacity>
  );
};

const BlockedUsers = () => {
  const blockedUsers = useMyBlockedUsers();
  if (!blockedUsers.length)
    return (
      <View style={[styles.fill, styles.center]}>
        <Typography.Text color={Colors.Gray2}>{'No blocked users. '}</Typography.Text>
      </View>
    );
  return (
    <FlatList
      style={styles.fill}
      data={blockedUsers}
      keyExtractor={({ id }) => id}
      renderItem={({ item: { id, profile } }) => (
        <BlockedUserRow profile={{ ...profile, id: profile?.id ?? id }} />
      )}
      ListFooterComponent={BottomSpacer}
    />
  );
};

/** The users whom the signed-in user has blocked. A row opens the profile, where the user can be unblocked. */
const BlockedUsersPageContent = () => <SignedInOnly>{() => <BlockedUsers />}</SignedInOnly>;
export default BlockedUsersPageContent;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  center: { alignItems: 'center', justifyContent: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.Gray4,
  },
});
