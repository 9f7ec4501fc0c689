import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppIcon } from '@/components/avatars/AppIcon';
import { Avatar } from '@/components/avatars/Avatar';
import { BorderRing } from '@/components/avatars/BorderRing';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';

const AVATAR = 15;

export const WalletAddress = memo(({ address }: { address: string }) => {
  const avatar = useCurrentUserProfile()?.avatar;
  return (
    <View style={styles.pill}>
      {avatar ? (
        <BorderRing borderColor={Colors.Lime}>
          <Avatar avatar={avatar} size={AVATAR} />
        </BorderRing>
      ) : (
        <AppIcon size={AVATAR} />
      )}
      <Typography.Text size={12} color="rgba(255, 255, 255, 0.7)">
        {`${address.slice(0, 10)}...${address.slice(-3)}`}
      </Typography.Text>
    </View>
  );
});

const styles = StyleSheet.create({
  pill: {
    height: 25,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 6,
    paddingHorizontal: 8,
    borderRadius: 25,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
});
