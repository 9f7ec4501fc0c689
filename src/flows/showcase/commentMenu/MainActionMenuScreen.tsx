import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { WiredStoreStatsInfo } from '@/appComponents/storeStats/WiredStoreStatsInfo';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { isSeller } from '@/domain/profile/isSeller';
import { showInfo } from '@/domain/show/showInfo';
import { WiredUserEarnedBadges } from '@/flows/badges/WiredUserEarnedBadges';
import { useRTMService } from '@/flows/showcase/channels/RTMServiceProvider';
import { Entrance } from '@/flows/showcase/comments/Entrance';
import { upvotableStream } from '@/flows/showcase/upvotes/upvotableStream';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useUserProfile } from '@/services/session/useUserProfile';
import type { MainActionMenuParams } from './ActionMenuParamList';
import { CommentBubble } from './bubble/CommentBubble';
import { ActionButtonStripe } from './details/ActionButtonStripe';
import { WiredReviews } from './details/WiredReviews';
import { WiredUpvoteButton } from './details/WiredUpvoteButton';
import { WiredUpvotedUsersView } from './details/WiredUpvotedUsersView';
import { WiredUserDetailView } from './details/WiredUserDetailView';
import { useMenuPresses } from './useMenuPresses';
import { useMenuViewer } from './useMenuViewer';
import { usePressedListing } from './usePressedListing';
import { WiredAutoDismissible } from './WiredAutoDismissible';

const recordReview = () => AnalyticEvents.default.orderReviewViewed({ as: 'buyer', from: 'action_menu' });

/** Shows a comment and its author, with the actions that the viewer can take. */
export const MainActionMenuScreen = (params: MainActionMenuParams) => {
  const { show, comment, contentWidth, storeSellerId } = params;
  const { id: commentId, profile } = comment;
  const { rpx } = useResponsiveContext();
  const { isAuthor, isHost, actions } = useMenuViewer(show, profile.id, storeSellerId);
  const press = useMenuPresses({ ...params, isHost });
  const pressListing = usePressedListing(show);
  const stream = upvotableStream(show);
  const chatUpvoteRTM = useRTMService()?.chatUpvoteRTM;
  const hidesBadges = useUserProfile(profile.id, null)?.hideBadgeInProfile;
  const [tipHeight, setTipHeight] = useState(0);
  usePageViewTracking((events) => events.commentAreaActionMenuMainPageViewed());

  const section = { marginTop: rpx(15), marginLeft: rpx(10) };
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.page, { paddingHorizontal: rpx(15) }]}
    >
      <WiredAutoDismissible />
      <Entrance from={{ y: rpx(100) }}>
        <WiredAutoDismissible />
        {stream && (
          <WiredUpvotedUsersView
            {...stream}
            commentId={commentId}
            onUserPress={press.pressUser}
            style={{ marginBottom: rpx(10), marginLeft: rpx(12) }}
          />
        )}
        <CommentBubble
          comment={comment}
          onLayout={(_layout, height) => setTipHeight(height)}
          onUserPress={press.pressUser}
          onListingPress={pressListing}
          onGiveawayPress={press.pressGiveaway}
          onUserBadgePress={press.pressBubbleBadge}
        />
        {stream && chatUpvoteRTM && (
          <View
            pointerEvents="box-none"
            style={[
              styles.upvote,
              { marginTop: rpx(10) - tipHeight, marginBottom: -rpx(8), marginRight: rpx(10) },
            ]}
          >
            <WiredUpvoteButton
              {...stream}
              commentId={commentId}
              userId={profile.id}
              chatUpvoteRTM={chatUpvoteRTM}
            />
          </View>
        )}
        <WiredUserDetailView
          profile={profile}
          isHost={isHost}
          onMorePress={press.pressMore}
          followScene={showInfo(show).liveStream ? 'action_menu' : 'upcoming_show_action_menu'}
          style={{ marginTop: rpx(14) }}
        />
        {!hidesBadges && (
          <WiredUserEarnedBadges userId={profile.id} onBadgePress={press.pressBadge} style={section} />
        )}
        <WiredReviews
          profile={profile}
          containerWidth={contentWidth - rpx(30)}
          onReviewPress={recordReview}
          onMoreReviewsPress={press.pressMoreReviews}
          style={section}
        />
        {isSeller(profile) && (
          <WiredStoreStatsInfo uid={profile.id} textCss={styles.statsText} bgCss={styles.statsCell} />
        )}
        <ActionButtonStripe actions={actions} isChatOwner={isAuthor} onActionPress={press.pressAction} />
      </Entrance>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center' },
  upvote: { alignItems: 'flex-end', zIndex: 1 },
  statsText: { color: 'white' },
  statsCell: { backgroundColor: 'rgba(255,255,255,0.2)', borderWidth: 0 },
});
