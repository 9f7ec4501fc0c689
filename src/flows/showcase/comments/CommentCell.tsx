import { BlurView } from 'expo-blur';
import { memo, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Observable } from 'rxjs';
import { UserOrNFTAvatar } from '@/components/avatars/UserOrNFTAvatar';
import { listingThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { nicknameWithInitial } from '@/domain/profile/nicknameWithInitial';
import { commentImageEntity, commentNftImageUrl, commentProfile } from '@/domain/show/commentInfo';
import type { CommentMention, ShowComment } from '@/domain/show/ShowComment';
import { CommentBadge } from './CommentBadge';
import { CommentContent } from './CommentContent';
import { CommentDescription } from './CommentDescription';
import { CommentText } from './CommentText';
import { UpvoteCount } from './UpvoteCount';

export interface CommentCellProps {
  comment: ShowComment & { id: string };
  upvoteCount$: Observable<number>;
  /** The show's seller. */
  storeSellerId: string | undefined;
  storeName?: string;
  firstAvatarWrapper?: (picture: ReactElement) => ReactNode;
  onSelectMention: (mention: CommentMention) => void;
}

const deeds: Partial<Record<ShowComment['type'], string>> = { purchase: ' Purchased', tip: ' Tipped' };

const FirstPicture = memo(({ comment, size }: { comment: ShowComment; size: number }) => {
  const { rpx } = useResponsiveContext();
  const image = commentImageEntity(comment)?.image;
  return image ? (
    <KesImage
      uri={image}
      resizeTo={listingThumbnail}
      style={{ width: size, height: size, borderRadius: rpx(4), overflow: 'hidden' }}
    />
  ) : (
    <UserOrNFTAvatar profile={commentProfile(comment)} nftUrl={commentNftImageUrl(comment)} size={size} />
  );
});

/** One row of the comments: a message as plain text, an event such as a purchase on a blurred pill. */
export const CommentCell = memo((props: CommentCellProps) => {
  const { comment, upvoteCount$, storeSellerId, storeName, firstAvatarWrapper, onSelectMention } = props;
  const { rpx } = useResponsiveContext();
  const pictureSize = rpx(30);
  const firstPicture = <FirstPicture comment={comment} size={pictureSize} />;
  const content = (
    <>
      {firstAvatarWrapper ? firstAvatarWrapper(firstPicture) : firstPicture}
      {comment.type === 'badgeEarned' && (
        <KesImage uri={comment.userBadge.badge?.url} style={{ width: pictureSize, height: pictureSize }} />
      )}
      <View style={styles.texts}>
        <View style={styles.nameLine}>
          <CommentText type="strong" numberOfLines={1} style={styles.name}>
            {nicknameWithInitial(commentProfile(comment))}
          </CommentText>
          <CommentBadge comment={comment} storeSellerId={storeSellerId} />
          <CommentText type="label">{deeds[comment.type]}</CommentText>
          <UpvoteCount upvoteCount$={upvoteCount$} stored={comment.upvoteCount} />
        </View>
        {comment.type === 'comment' ? (
          <CommentContent content={comment.content} mentions={comment.mentions} onSelect={onSelectMention} />
        ) : (
          <CommentDescription comment={comment} storeSellerId={storeSellerId} storeName={storeName} />
        )}
      </View>
    </>
  );
  const row = [styles.row, { gap: rpx(7) }];
  return comment.type === 'comment' ? (
    <View style={row}>{content}</View>
  ) : (
    <BlurView
      tint="light"
      intensity={30}
      style={[row, styles.pill, { borderRadius: rpx(20), padding: rpx(4), paddingRight: rpx(14) }]}
    >
      {content}
    </BlurView>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'flex-start', maxWidth: '100%' },
  pill: { alignItems: 'center', overflow: 'hidden' },
  texts: { flexShrink: 1 },
  nameLine: { flexDirection: 'row' },
  name: { flexShrink: 1 },
});
