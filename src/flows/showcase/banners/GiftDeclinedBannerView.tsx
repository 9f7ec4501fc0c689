import { BlurView } from 'expo-blur';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { KesImage } from '@/components/images/KesImage';
import { Center } from '@/components/layout/Center';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import type { GiftReminder } from '@/flows/showcase/gifting/GiftReminder';

interface GiftDeclinedBannerViewProps {
  reminder: GiftReminder;
  /** The number of declined gifts in the show. */
  count: number;
  onPress: () => void;
}

export const GiftDeclinedBannerView = ({ reminder, count, onPress }: GiftDeclinedBannerViewProps) => {
  const { rpx } = useResponsiveContext();
  const { recipient, listingSnapshot } = reminder.orderInfo;
  const text = { bold: true, size: rpx(10), lineHeight: rpx(14), numberOfLines: 1 } as const;
  const plate = {
    width: rpx(count > 1 ? 186 : 166),
    height: rpx(42),
    gap: rpx(6),
    paddingRight: rpx(8),
    borderTopLeftRadius: rpx(19),
    borderBottomLeftRadius: rpx(19),
    borderTopRightRadius: rpx(6),
    borderBottomRightRadius: rpx(6),
  };
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={[styles.plate, plate]}>
      <BlurView tint="dark" intensity={60} style={StyleSheet.absoluteFill} />
      <View style={[StyleSheet.absoluteFill, styles.shade]} />
      <Center style={[styles.dark, { width: rpx(42), height: rpx(42), borderRadius: rpx(21) }]}>
        <Avatar avatar={recipient.avatar} size={rpx(34)} fallback={<DefaultAvatar profile={recipient} />} />
      </Center>
      <KesImage
        uri={listingSnapshot.defaultImage}
        style={{ width: rpx(28), height: rpx(28), borderRadius: rpx(4) }}
      />
      <View style={styles.texts}>
        <Typography.Text {...text} color={Colors.White}>
          {screenNameOrNicknameWithInitial(recipient)}
        </Typography.Text>
        <Typography.Text {...text} color="rgba(255, 255, 255, 0.7)">
          Declined Gift
        </Typography.Text>
      </View>
      {count > 1 && (
        <Center style={[styles.count, { width: rpx(18), height: rpx(18), borderRadius: rpx(9) }]}>
          <Typography.Text {...text} color={Colors.White}>
            {String(count)}
          </Typography.Text>
        </Center>
      )}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  plate: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  dark: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  texts: { flex: 1 },
  count: { backgroundColor: Colors.Gray3 },
});
