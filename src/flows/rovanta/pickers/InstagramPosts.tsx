import { StyleSheet } from 'react-native';
import type { AvailablePost } from '@/api/models/postLinks';
import { KesImage } from '@/components/images/KesImage';
import { useAsyncPaginationWithCursor } from '@/services/paging/useAsyncPaginationWithCursor';
import { useRovantaService } from '@/services/postLinks/useRovantaService';
import { MediaCard } from './MediaCard';
import { Strip, type StripChoice } from './Strip';

interface InstagramPostCellProps {
  post: AvailablePost;
  selected: boolean;
  disabled?: boolean;
  onPress: (post: AvailablePost | undefined) => void;
}

const InstagramPostCell = ({ post, selected, disabled, onPress }: InstagramPostCellProps) => (
  <MediaCard
    kind="Post"
    caption={post.caption}
    captionLines={3}
    selected={selected}
    disabled={disabled}
    onPress={() => onPress(selected ? undefined : post)}
  >
    <KesImage uri={post.thumbnailUrl || post.mediaUrl} style={StyleSheet.absoluteFill} />
  </MediaCard>
);

const withId = (post: AvailablePost) => ({ ...post, id: post.extId });

interface InstagramPostsProps extends StripChoice<AvailablePost> {
  /** Also pass it as the `key`: the posts aren't reloaded when it changes. */
  channelId: string;
  disabled?: boolean;
}

export const InstagramPosts = ({ channelId, selected, disabled, onSelect }: InstagramPostsProps) => {
  const service = useRovantaService();
  const posts = useAsyncPaginationWithCursor(
    async ({ nextKey }) => {
      const { data, paging } = await service.getChannelAvailablePosts({ id: channelId, after: nextKey });
      return { data: data.map(withId), nextKey: paging.cursors?.after };
    },
    { keepDataBeforeRefresh: true },
  );
  return (
    <Strip
      pagination={posts}
      selected={selected && withId(selected)}
      loadingTile={{ width: 100, height: 150 }}
      render={(post) => (
        <InstagramPostCell post={post} selected={!!selected} disabled={disabled} onPress={onSelect} />
      )}
    />
  );
};
