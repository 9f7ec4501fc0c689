import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { BorderRing } from '@/components/avatars/BorderRing';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import type { GiveawayEntrant } from '@/domain/giveaway/GiveawayEntrant';

/** A row of overlapping avatars. */
export const EntriesList = ({ entries }: { entries: readonly GiveawayEntrant[] }) => {
  const { rpx } = useResponsiveContext();
  return (
    <View style={styles.row}>
      {entries.map(({ userId, userProfile }, place) => (
        <BorderRing
          key={userId}
          borderColor={Colors.White}
          borderWidth={rpx(2)}
          style={place > 0 && { marginLeft: -rpx(8) }}
        >
          <Avatar
            avatar={userProfile.avatar}
            size={rpx(26)}
            fallback={<DefaultAvatar profile={userProfile} />}
          />
        </BorderRing>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
