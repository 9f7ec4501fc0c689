import { useEffect, useRef } from 'react';
import { useAddClipNavigation } from '@/appComponents/clips/useAddClipNavigation';
import type { AnyVideoCardProps } from '@/appComponents/videoCards/AnyVideoCard';
import { AnyVideoNewCell } from '@/appComponents/videoCards/AnyVideoNewCell';
import { useIsKesClipsFeatureEnabled } from '@/services/publicConfig/useIsKesClipsFeatureEnabled';
import { useKesClipList } from '@/services/videos/useKesClipList';
import { useVideoMessageList } from '@/services/videos/useVideoMessageList';
import { StorefrontVideoList } from './StorefrontVideoList';
import { useSellerClipListCommonProps } from './useSellerClipListCommonProps';

export interface StorefrontVideoListOfSeller {
  uid: string;
  active: boolean;
}

/** In ms. The clips service needs this long to list a new clip. */
const NEW_CLIP_DELAY = 3000;

export const StorefrontKesClipList = ({ uid, active }: StorefrontVideoListOfSeller) => {
  const common = useSellerClipListCommonProps('kes clips');
  const pagination = useKesClipList({ mode: 'seller', uid }, common.pageSize);
  const { refresh } = pagination;
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const addClip = useAddClipNavigation(() => {
    timer.current = setTimeout(refresh, NEW_CLIP_DELAY);
  });
  return (
    <StorefrontVideoList
      common={common}
      active={active}
      pagination={pagination}
      profileOpenScene="video_clip_card"
      editable
      onUpdated={refresh}
      onDeleted={refresh}
      withNewButton={useIsKesClipsFeatureEnabled()}
      onAdd={addClip}
      renderNewButton={(cell) => <AnyVideoNewCell title="Add New Clip" {...cell} />}
    />
  );
};

const reviewCard: Partial<AnyVideoCardProps> = {
  elements: ['emoji', 'like', 'profile'],
  profilePlacement: 'interior',
};

export const StorefrontCustomerReviewList = ({ uid, active }: StorefrontVideoListOfSeller) => {
  const common = useSellerClipListCommonProps('customer reviews', reviewCard);
  return (
    <StorefrontVideoList
      common={common}
      active={active}
      pagination={useVideoMessageList({ mode: 'seller', type: 'reviews', uid }, common.pageSize)}
      cardProps={reviewCard}
      profileOpenScene="review_video_card"
    />
  );
};

const thankYouCard: Partial<AnyVideoCardProps> = { elements: ['profile'], profilePlacement: 'interior' };

export const StorefrontSentThankYouList = ({ uid, active }: StorefrontVideoListOfSeller) => {
  const common = useSellerClipListCommonProps('sent thank yous', thankYouCard);
  const pagination = useVideoMessageList({ mode: 'seller', type: 'thankYous', uid }, common.pageSize);
  return (
    <StorefrontVideoList
      common={common}
      active={active}
      pagination={pagination}
      cardProps={thankYouCard}
      profileOpenScene="thank_you_video_card"
      editable
      onDeleted={pagination.refresh}
    />
  );
};
