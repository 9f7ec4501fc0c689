import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { ShowBadge, ShowBadgeProps } from '@/appComponents/badges/ShowBadge';
import { WiredEventNameSquareBadge } from '@/appComponents/badges/WiredEventNameSquareBadge';
import { BelowBadgeText } from '@/appComponents/showCard/showCardPieces';
import { GradientMaskedImage } from '@/components/images/GradientMaskedImage';
import { showCardSize } from '@/components/images/imageSizes';
import { Neutrals } from '@/components/look/Neutrals';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { useCurrentEventId } from '@/flows/discovery/event/CurrentEventContext';
import { ShowCardActions } from './ShowCardActions';

interface FeaturedShowCardProps {
  show: CurrentShow;
  onPress: (show: CurrentShow) => void;
  onWatchAndShop: (show: CurrentShow) => void;
  style?: StyleProp<ViewStyle>;
  /** Style of a layer over the picture, so that a border doesn't shift the content. */
  cardStyle?: StyleProp<ViewStyle>;
}

export const FeaturedShowCard = ({
  show,
  onPress,
  onWatchAndShop,
  style,
  cardStyle,
}: FeaturedShowCardProps) => {
  const { background, title, seller, eventId, upcoming, activeLiveStreamId } = showInfo(show);
  const pageEventId = useCurrentEventId();
  const caption = seller?.storeFrontName ? `${seller.storeFrontName} - ${title}` : title;
  return (
    <TouchableOpacity
      accessibilityRole="link"
      aria-label={caption}
      activeOpacity={0.85}
      onPress={() => onPress(show)}
      style={[styles.card, style]}
    >
      <GradientMaskedImage imageURI={background} resizeTo={showCardSize} style={styles.picture} />
      <ShowBadge
        show={show}
        {...ShowBadgeProps.largerTextProps}
        style={styles.badge}
        upcomingShowStyle={styles.upcomingBadge}
      />
      <View style={[styles.caption, { marginHorizontal: upcoming && !activeLiveStreamId ? 15 : 7 }]}>
        <BelowBadgeText style={styles.captionText}>{caption}</BelowBadgeText>
        {!!eventId && eventId !== pageEventId && (
          <WiredEventNameSquareBadge eventId={eventId} style={styles.event} />
        )}
      </View>
      <ShowCardActions show={show} onWatchAndShop={onWatchAndShop} />
      <View style={[styles.rim, cardStyle]} />
    </TouchableOpacity>
  );
};

const CORNER = 16;
const styles = StyleSheet.create({
  card: { alignItems: 'flex-start', overflow: 'hidden', borderRadius: CORNER },
  picture: { ...StyleSheet.absoluteFill, backgroundColor: Neutrals.Gray4 },
  rim: { ...StyleSheet.absoluteFill, borderRadius: CORNER, pointerEvents: 'none' },
  badge: { marginTop: 7, marginHorizontal: 7, marginBottom: 5 },
  upcomingBadge: { marginTop: 15, marginHorizontal: 15 },
  caption: { alignSelf: 'stretch', alignItems: 'flex-start' },
  captionText: { fontSize: 14, lineHeight: 17 },
  event: { marginTop: 5 },
});
