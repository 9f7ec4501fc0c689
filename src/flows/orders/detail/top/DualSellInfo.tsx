import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { useOpenUserProfile } from '@/appComponents/commonActions/useOpenUserProfile';
import { avatarThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { useObservableResult } from '@/flows/orders/detail/data/useObservableResult';
import { kCardStyle, ListViewText } from '@/flows/orders/listView/ListView';
import { docDataWithIdMaybe } from '@/services/cloud/documentStreams';
import { liveStreamDoc } from '@/services/shows/showDocuments';

interface DualSellCellProps {
  label: string;
  text?: string;
  imageUri?: string;
  onPress: () => void;
}

const DualSellCell = ({ label, text, imageUri, onPress }: DualSellCellProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOpacity accessibilityRole="link" onPress={onPress} style={[styles.fill, { gap: rpx(4) }]}>
      <ListViewText semiBold size={rpx(10)} textTransform="uppercase">
        {label}
      </ListViewText>
      <View style={[kCardStyle, { gap: rpx(6), padding: rpx(8) }]}>
        <KesImage
          uri={imageUri}
          resizeTo={avatarThumbnail}
          resizeMode="cover"
          style={{ width: rpx(24), height: rpx(24), borderRadius: rpx(12), overflow: 'hidden' }}
        />
        <ListViewText color={Colors.Gray7} numberOfLines={1} style={styles.fill}>
          {text}
        </ListViewText>
      </View>
    </TouchableOpacity>
  );
};

const DualSellInfo = ({ liveStream }: { liveStream: LiveStream }) => {
  const { rpx } = useResponsiveContext();
  const { useOpenShow } = useCommonAPI();
  const openShow = useOpenShow();
  const openProfile = useOpenUserProfile();
  const { title, background, primary } = liveStream;
  const host = { ...primary.profile, id: primary.userId };
  return (
    <View style={[styles.cells, { gap: rpx(4) }]}>
      <DualSellCell
        label="Purchased At"
        text={title}
        imageUri={background}
        onPress={() => openShow(CurrentShow.LiveShow.create(liveStream))}
      />
      <DualSellCell
        label="Co-Host With"
        text={screenNameOrNicknameWithInitial(host)}
        imageUri={background}
        onPress={() => openProfile({ profile: host, scene: 'order_detail' })}
      />
    </View>
  );
};

/** For an item that was bought from a guest in another seller's show: links to the show and its host. */
export const WiredDualSellInfo = ({ liveStreamId }: { liveStreamId: string }) => {
  const { value } = useObservableResult(
    () => docDataWithIdMaybe(liveStreamDoc(liveStreamId)),
    [liveStreamId],
  );
  return value && <DualSellInfo liveStream={value} />;
};

const styles = StyleSheet.create({
  cells: { flexDirection: 'row', alignItems: 'flex-start' },
  fill: { flex: 1 },
});
