import type { ReactNode } from 'react';
import { useLayoutEffect, useState } from 'react';
import { useStore } from '@/appComponents/currentShow/useStore';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { ColumnScrollPagination } from '@/components/lists/ColumnScrollPagination';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { fullDisplayName } from '@/domain/profile/fullDisplayName';
import type { Profile } from '@/domain/profile/Profile';
import { StoreFollowCell } from '@/flows/onboarding/preferences/StoreFollowCell';
import type { ClaimGiftParamList } from '@/flows/referralGifting/claim/claimGiftNavigation';
import {
  useClaimGiftFlowNavigation,
  useClaimGiftFlowQuit,
} from '@/flows/referralGifting/claim/claimGiftNavigation';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import type { PaginationState } from '@/services/paging/PaginationState';
import { useWiredReferrerFollowingSellersPagination } from './useWiredReferrerFollowingSellersPagination';
import { useWiredRequestFollowStores } from './useWiredRequestFollowStores';

interface FollowStoresPageContentProps {
  pagination: PaginationState<Profile>;
  renderSeller: (seller: Profile) => ReactNode;
  onSubmit: () => Promise<void>;
}

const FollowStoresPageContent = ({ pagination, renderSeller, onSubmit }: FollowStoresPageContentProps) => {
  const { loading, onPromise: submit } = useOnPromise(onSubmit);
  return (
    <>
      <ColumnScrollPagination
        pagination={pagination}
        numColumns={2}
        columnsGap={0}
        contentContainerStyle={{ padding: 10 }}
        render={renderSeller}
      />
      <PanelBottomView>
        <Button title="Done" loading={loading} onPress={submit} />
      </PanelBottomView>
    </>
  );
};

const SellerCell = ({
  sellerId,
  selected,
  onPress,
}: {
  sellerId: string;
  selected: boolean;
  onPress: () => void;
}) => {
  const store = useStore(sellerId, null);
  return store?.name ? <StoreFollowCell store={store} selected={selected} onPress={onPress} /> : null;
};

/** Lets the new user follow some of the stores that the inviting friend follows. */
export const FollowStoresPage = ({ referrer }: ClaimGiftParamList['_followStores']) => {
  const navigation = useClaimGiftFlowNavigation();
  const quitFlow = useClaimGiftFlowQuit();
  const pagination = useWiredReferrerFollowingSellersPagination(referrer);
  const followStores = useWiredRequestFollowStores();
  const [selection, setSelection] = useState<Profile[]>([]);
  const referrerName = fullDisplayName(referrer);
  useLayoutEffect(
    () => navigation.setOptions({ title: `Select Gift\n${referrerName}’s favorite shops` }),
    [navigation, referrerName],
  );

  const isSelected = (seller: Profile) => selection.some(({ id }) => id === seller.id);
  const toggle = (seller: Profile) => {
    if (isSelected(seller)) return setSelection(selection.filter(({ id }) => id !== seller.id));
    AnalyticEvents.default.referralGiftingClaimGiftFlowStoresFollowPageSelectedStore({ storeId: seller.id });
    setSelection([...selection, seller]);
  };
  const submit = async () => {
    AnalyticEvents.default.referralGiftingClaimGiftFlowStoresFollowPageSubmitted({
      storeCount: selection.length,
    });
    await followStores(selection);
    quitFlow();
  };
  return (
    <FollowStoresPageContent
      pagination={pagination}
      renderSeller={(seller) => (
        <SellerCell sellerId={seller.id} selected={isSelected(seller)} onPress={() => toggle(seller)} />
      )}
      onSubmit={submit}
    />
  );
};
