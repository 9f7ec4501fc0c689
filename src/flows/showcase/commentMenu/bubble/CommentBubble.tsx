import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { listingThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { FontFamily } from '@/components/look/FontFamily';
import type { UserBadge } from '@/domain/badge/UserBadge';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { giveawayCommentActionPrefix } from '@/domain/show/commentInfo';
import type { GiveawayCommentStatus } from '@/domain/show/ShowComment';
import {
  type CommentListing,
  type ExtendedComment,
  type GiveawayExtendedComment,
  getTextContentForCommentBubble,
} from '@/flows/showcase/commentMenu/ExtendedComment';
import { WiredAutoDismissible } from '@/flows/showcase/commentMenu/WiredAutoDismissible';
import { BubbleText, ContentWithLabel } from './BubbleText';
import { BubbleView, type BubbleViewProps } from './BubbleView';
import { bubbleStyleOf } from './bubbleStyles';
import { UserAvatarWithShade } from './UserAvatarWithShade';

interface CommentBubbleProps extends Pick<BubbleViewProps, 'onLayout'> {
  comment: ExtendedComment;
  style?: StyleProp<ViewStyle>;
  onUserPress?: (profile: Partial<Profile>) => void;
  onListingPress?: (listing: CommentListing) => void;
  onGiveawayPress?: (giveaway: GiveawayExtendedComment) => void;
  onUserBadgePress?: (profileId: string, userBadge: UserBadge) => void;
}

interface ComplexContentProps {
  /** The user whose avatar is shown at the right, after the picture of `imageEntity`. */
  profile?: Partial<Profile>;
  imageEntity?: { name?: string; image?: string };
  onUserPress?: CommentBubbleProps['onUserPress'];
  onImageEntityPress?: () => void;
  /** Replaces both pictures. */
  accessoryView?: ReactNode;
  children: ReactNode;
}

const ComplexContent = (props: ComplexContentProps) => {
  const { profile, imageEntity, onUserPress, onImageEntityPress, accessoryView, children } = props;
  const { rpx } = useResponsiveContext();
  return (
    <View pointerEvents="box-none" style={[styles.row, { marginRight: -rpx(12) }]}>
      <View pointerEvents="none" style={styles.texts}>
        {children}
      </View>
      {accessoryView ?? (
        <>
          {imageEntity && (
            <TouchableOpacity
              accessibilityRole="button"
              aria-label={imageEntity.name}
              disabled={!onImageEntityPress}
              onPress={onImageEntityPress}
              style={{ marginLeft: rpx(15) }}
            >
              <KesImage
                uri={imageEntity.image}
                resizeTo={listingThumbnail}
                style={{ width: rpx(44), height: rpx(44), borderRadius: rpx(6), overflow: 'hidden' }}
              />
            </TouchableOpacity>
          )}
          {profile && (
            <UserAvatarWithShade
              profile={profile}
              size={rpx(44)}
              onPress={onUserPress}
              defaultAvatarTextStyle={{ fontFamily: FontFamily.SemiBold, fontSize: rpx(14) }}
              style={{ marginLeft: rpx(3) }}
            />
          )}
        </>
      )}
    </View>
  );
};

const BubbleContent = ({ comment, ...on }: Omit<CommentBubbleProps, 'onLayout' | 'style'>) => {
  const { rpx } = useResponsiveContext();
  const { textFillPrimary: primary, textFillSecondary: secondary } = bubbleStyleOf(comment);
  const name = (text: string) => <BubbleText color={secondary}>{text}</BubbleText>;
  const phrase = (words: string, whom: string) => (
    <>
      {words}
      {name(whom)}
    </>
  );
  const pressListing = (listing: CommentListing) => on.onListingPress && (() => on.onListingPress?.(listing));
  switch (comment.type) {
    case 'comment':
    case 'firstTimeViewer':
    case 'userEnter':
    case 'share':
    case 'wave':
      return (
        <BubbleText color={primary} align="center">
          {getTextContentForCommentBubble(comment)}
        </BubbleText>
      );
    case 'giftSent': {
      const { listing, recipient } = comment;
      return (
        <ComplexContent
          profile={recipient}
          imageEntity={listing}
          onUserPress={on.onUserPress}
          onImageEntityPress={listing && pressListing(listing)}
        >
          <BubbleText color={primary}>{phrase('Sent ', listing?.name ?? '')}</BubbleText>
          <BubbleText color={primary} mt={rpx(5)}>
            {phrase('To ', screenNameOrNicknameWithInitial(recipient))}
          </BubbleText>
        </ComplexContent>
      );
    }
    case 'userFollow': {
      const { followedUser } = comment;
      return (
        <ComplexContent profile={followedUser} onUserPress={on.onUserPress}>
          <ContentWithLabel color={primary} label="Followed">
            {name(followedUser ? screenNameOrNicknameWithInitial(followedUser) : 'User')}
          </ContentWithLabel>
        </ComplexContent>
      );
    }
    case 'purchase':
      return (
        <ComplexContent imageEntity={comment.listing} onImageEntityPress={pressListing(comment.listing)}>
          <ContentWithLabel color={primary} label="Purchased">
            {name(comment.listing.name)}
          </ContentWithLabel>
        </ComplexContent>
      );
    case 'userEnterInvited':
      return (
        <ComplexContent profile={comment.invitedBy} onUserPress={on.onUserPress}>
          <ContentWithLabel color={primary} label="Joined">
            {phrase('Invited by ', screenNameOrNicknameWithInitial(comment.invitedBy))}
          </ContentWithLabel>
        </ComplexContent>
      );
    case 'wavedToUserEnter':
      return (
        <ComplexContent profile={comment.wavingUser} onUserPress={on.onUserPress}>
          <ContentWithLabel color={primary} label="was waved over">
            {phrase('by ', screenNameOrNicknameWithInitial(comment.wavingUser))}
          </ContentWithLabel>
        </ComplexContent>
      );
    case 'badgeEarned': {
      const { profile, userBadge } = comment;
      const picture = (
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={userBadge.badge?.name}
          onPress={() => on.onUserBadgePress?.(profile.id, userBadge)}
        >
          <KesImage
            uri={userBadge.badge?.url}
            resizeMode="contain"
            style={{ width: rpx(36), height: rpx(36) }}
          />
        </TouchableOpacity>
      );
      return (
        <ComplexContent accessoryView={picture}>
          <ContentWithLabel color={primary} label="Just Earned">
            {name(userBadge.badge?.name ?? '')}
          </ContentWithLabel>
        </ComplexContent>
      );
    }
    default: {
      const status = comment.type.slice('giveaway:'.length) as GiveawayCommentStatus;
      return (
        <ComplexContent
          imageEntity={{ name: comment.giveawayName, image: comment.giveawayImage }}
          onImageEntityPress={() => on.onGiveawayPress?.(comment)}
        >
          <ContentWithLabel color={primary} label={giveawayCommentActionPrefix(status)}>
            {name(comment.giveawayName ?? '')}
          </ContentWithLabel>
        </ComplexContent>
      );
    }
  }
};

/** Repeats the comment in a large bubble, where the users and products that it is about can be pressed. */
export const CommentBubble = memo(({ style, onLayout, ...content }: CommentBubbleProps) => {
  const { rpx } = useResponsiveContext();
  const { stroke, strokeWidth, fill } = bubbleStyleOf(content.comment);
  return (
    <BubbleView stroke={stroke} strokeWidth={strokeWidth} fill={fill} style={style} onLayout={onLayout}>
      <WiredAutoDismissible />
      <View
        pointerEvents="box-none"
        style={[styles.content, { minHeight: rpx(80), paddingVertical: rpx(10), paddingHorizontal: rpx(25) }]}
      >
        <BubbleContent {...content} />
      </View>
    </BubbleView>
  );
});

const styles = StyleSheet.create({
  content: { justifyContent: 'center' },
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
});
