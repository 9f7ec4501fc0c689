import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ListingThumbnailImage } from '@/components/listings/ListingThumbnailImage';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import type { GiveawayItemStatus } from '@/domain/enums/giveaways';
import { fullDisplayName } from '@/domain/profile/fullDisplayName';
import type { GiveawayActivityItem } from './GiveawayActivityItem';

const statusLooks: Record<GiveawayItemStatus, { text: string; color: string; namesWinner?: boolean }> = {
  created: { text: 'Ongoing', color: '#8C8C8C' },
  sellerPickedWinner: { text: 'Pending', color: '#FF845E', namesWinner: true },
  winnerDeclined: { text: 'Declined', color: '#FC344D' },
  finished: { text: 'Accepted', color: '#82CF2E', namesWinner: true },
  canceled: { text: 'Cancelled', color: '#8C8C8C' },
};

export const GiveawayActivity = ({
  giveaway,
  onPress,
}: {
  giveaway: GiveawayActivityItem;
  onPress: () => void;
}) => {
  const { status, image, name, listingName, winner, entriesCount } = giveaway;
  const { text, color, namesWinner } = statusLooks[status] ?? {};
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.row}>
      <ListingThumbnailImage listing={{ defaultImage: image }} size={50} style={styles.picture} />
      <View style={styles.summary}>
        <Typography.Text bold size={10} color={Colors.Gray7} numberOfLines={1}>
          {name}
        </Typography.Text>
        <Typography.Text medium size={12} numberOfLines={1}>
          {listingName}
        </Typography.Text>
        <Typography.Text size={11} color={Colors.Gray2} numberOfLines={1}>
          {namesWinner ? fullDisplayName(winner) : `${entriesCount} Entries`}
        </Typography.Text>
      </View>
      <Typography.Text semiBold size={10} color={color} textTransform="uppercase">
        {text}
      </Typography.Text>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 10,
    paddingHorizontal: 15,
    backgroundColor: Colors.White,
  },
  picture: { borderRadius: 4 },
  summary: { flex: 1 },
});
