import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { UserOrNFTAvatar } from '@/components/avatars/UserOrNFTAvatar';
import { AsyncButton } from '@/components/buttons/AsyncButton';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ColumnScrollPagination } from '@/components/lists/ColumnScrollPagination';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useSetIQKeyboardManager } from '@/components/navigation/useSetIQKeyboardManager';
import { SearchBar } from '@/components/search/SearchBar';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useCurrentShareLinkId } from '@/services/campaigns/useCurrentShareLinkId';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useStableRef } from '@/services/observables/useStableRef';
import { useLiveStreamViewers } from './useLiveStreamViewers';
import { ViewerCell } from './ViewerCell';

export interface LiveViewerSelectorParams {
  liveStreamId: string;
  selected?: Profile;
  buttonText?: string;
  onSubmit: (viewer: Profile) => unknown;
  /** Offers to leave the choice to chance, and makes it among these. */
  onSelectRandomViewer?: (viewers: Profile[]) => unknown;
  onPageViewed?: (events: AnalyticEvents) => void;
}

const Nobody = () => (
  <Typography.Text align="center" color={Colors.Gray7} style={styles.nobody}>
    Nobody to choose from right now
  </Typography.Text>
);

/** Lets a host choose one of those who watch. */
const WiredLiveViewerSelectorPage = ({
  liveStreamId,
  selected: given,
  buttonText = 'Next',
  onSubmit,
  onSelectRandomViewer,
  onPageViewed,
}: LiveViewerSelectorParams) => {
  const { rpx } = useResponsiveContext();
  const { type: showType } = useCurrentShow();
  const linkId = useCurrentShareLinkId();
  const text$ = useStableRef(() => new BehaviorSubject(''));
  const [text] = useBehaviorSubject(text$);
  const viewers = useLiveStreamViewers(liveStreamId, text);
  const [selected, setSelected] = useState<Profile | 'random' | undefined>(given);
  useSetIQKeyboardManager(false);
  usePageViewTracking((events) => onPageViewed?.(events));

  const select = (choice: Profile | 'random') => {
    AnalyticEvents.default.catalogPurchaseFlowGiftSelectedViewer({ showType, linkId });
    setSelected(choice);
  };
  const submit = async () => {
    if (selected === 'random') await onSelectRandomViewer?.(viewers.data);
    else if (selected) await onSubmit(selected);
  };
  const canBeRandom = onSelectRandomViewer !== undefined && viewers.data.length > 1;
  const isReady = selected === 'random' ? viewers.data.length > 0 : selected !== undefined;
  return (
    <View style={styles.page}>
      <SearchBar allowClear text={text$} placeholder="Search" style={styles.search} />
      <ColumnScrollPagination
        pagination={viewers}
        contentContainerStyle={styles.list}
        emptyComponent={Nobody}
        HeaderComponent={
          canBeRandom ? (
            <ViewerCell
              name="Random"
              picture={
                <View style={[styles.question, { width: rpx(24), height: rpx(24), borderRadius: rpx(12) }]}>
                  <Typography.Text bold size={rpx(13)} lineHeight={rpx(18)} color={Colors.White}>
                    ?
                  </Typography.Text>
                </View>
              }
              isSelected={selected === 'random'}
              onPress={() => select('random')}
            />
          ) : undefined
        }
        render={(viewer) => (
          <ViewerCell
            name={screenNameOrNicknameWithInitial(viewer)}
            picture={<UserOrNFTAvatar profile={viewer} nftUrl={viewer.nftImageUrl} size={rpx(24)} />}
            isSelected={selected !== 'random' && selected?.id === viewer.id}
            onPress={() => select(viewer)}
          />
        )}
      />
      <PanelBottomView style={styles.bar}>
        <AsyncButton title={buttonText} disabled={!isReady} onPress={submit} />
      </PanelBottomView>
    </View>
  );
};
export default WiredLiveViewerSelectorPage;

const styles = StyleSheet.create({
  page: { flex: 1 },
  search: { marginHorizontal: 15, marginTop: 8 },
  list: { paddingHorizontal: 15, paddingTop: 8 },
  nobody: { paddingVertical: 60 },
  question: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.Purple },
  bar: { backgroundColor: Colors.White },
});
