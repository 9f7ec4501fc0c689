import { format } from 'date-fns/format';
import { BlurView } from 'expo-blur';
import { memo, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { PostLinkStatus } from '@/api/enums/postLinks';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { BlackOverlay } from '@/components/playback/BlackOverlay';
import { openInBrowser } from '@/flows/rovanta/openInBrowser';
import { firstButtonOf, kDefaultRovantaImageUrl } from '@/flows/rovanta/rules/postLinkUrls';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { PostLinkMenu, type PostLinkMenuProps } from './PostLinkMenu';
import { StatusBadge } from './StatusBadge';

/** One rule. The tile, its menu and its link are siblings on top of each other, since buttons can't be nested. */
export const PostLinkCell = memo(({ style, ...menu }: PostLinkMenuProps) => {
  const { rpx } = useResponsiveContext();
  const [brokenUrl, setBrokenUrl] = useState<string>();
  const { postLink, onEdit } = menu;
  const { name, status, createdAt, lastPublishedAt = createdAt, messageTemplate } = postLink;
  const imageUrl = messageTemplate?.data?.imageUrl;
  const title = name || messageTemplate?.data?.title;
  const button = firstButtonOf(postLink);
  const pillHeight = rpx(26);
  const edge = rpx(8);
  return (
    <View role="group" aria-label={title} style={[styles.tile, style]}>
      <TouchableOpacity accessibilityRole="button" onPress={() => onEdit(postLink)} style={styles.face}>
        <KesImage
          uri={imageUrl && imageUrl !== brokenUrl ? imageUrl : kDefaultRovantaImageUrl}
          onError={() => setBrokenUrl(imageUrl)}
          style={StyleSheet.absoluteFill}
        />
        <BlackOverlay />
        <BlurView
          tint="dark"
          intensity={80}
          style={{ padding: edge, paddingBottom: button ? pillHeight + rpx(14) : edge }}
        >
          {!!title && (
            <Typography.Text bold align="center" size={rpx(12)} numberOfLines={1}>
              {title}
            </Typography.Text>
          )}
          {!!lastPublishedAt && (
            <Typography.Text align="center" size={rpx(10)} opacity={0.75} numberOfLines={1}>
              {`${status === PostLinkStatus.Published ? 'Published' : 'Created'} at: ${format(lastPublishedAt, 'MMM d yyyy')}`}
            </Typography.Text>
          )}
        </BlurView>
      </TouchableOpacity>
      {button && (
        <TouchableOpacity
          accessibilityRole="link"
          onPress={() => button.url && openInBrowser(button.url).catch(onErrorAlert)}
          style={[
            styles.pill,
            {
              left: edge,
              right: edge,
              bottom: edge,
              height: pillHeight,
              borderRadius: pillHeight / 2,
              paddingHorizontal: edge,
            },
          ]}
        >
          <Typography.Text bold align="center" size={rpx(11)} numberOfLines={1}>
            {button.title || 'Action'}
          </Typography.Text>
        </TouchableOpacity>
      )}
      <View style={[styles.top, { top: edge, left: edge, right: edge }]}>
        <StatusBadge status={status} />
        <PostLinkMenu {...menu} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  tile: { overflow: 'hidden', backgroundColor: Colors.Gray1 },
  face: { flex: 1, justifyContent: 'flex-end' },
  pill: { position: 'absolute', justifyContent: 'center', backgroundColor: Colors.Purple },
  top: {
    position: 'absolute',
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
});
