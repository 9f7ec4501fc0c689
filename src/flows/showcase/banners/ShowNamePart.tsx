import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useOpenUserProfile } from '@/appComponents/commonActions/useOpenUserProfile';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { Avatar } from '@/components/avatars/Avatar';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { showInfo } from '@/domain/show/showInfo';
import { CollapsibleTitle } from './CollapsibleTitle';
import { SellerBanner } from './SellerBanner';

/** The show's picture, title and seller. */
export const ShowNamePart = ({ onCollapsed }: { onCollapsed: (isCollapsed: boolean) => void }) => {
  const { rpx } = useResponsiveContext();
  const show = useCurrentShow();
  const { avatar, title, seller } = showInfo(show);
  const openSeller = useOpenUserProfile({ profile: seller });
  const isTwoWay = show.type === 'liveShow' && !!show.liveStream.secondary;
  const hasBigAvatar = !!avatar && !isTwoWay && show.type !== 'promotion';
  return (
    <View style={styles.row}>
      {hasBigAvatar && (
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={seller?.storeFrontName ?? title}
          onPress={() => openSeller()}
        >
          <Avatar avatar={avatar} size={rpx(50)} />
        </TouchableOpacity>
      )}
      <View style={[styles.texts, { gap: rpx(4) }]}>
        <CollapsibleTitle title={title} onCollapsed={onCollapsed} />
        <SellerBanner isShowAvatars={!hasBigAvatar} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 5, maxWidth: '100%' },
  texts: { flexShrink: 1 },
});
