import { Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { LayoutMeasurer } from '@/components/layout/LayoutMeasurer';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { useIsHostActionButtonAvailable } from '@/flows/showcase/actionBar/useIsHostActionButtonAvailable';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { ActivityAction } from './ActivityAction';
import { AddGiveawayAction } from './AddGiveawayAction';
import { AddTimerAction } from './AddTimerAction';
import { AuctionListAction } from './AuctionListAction';
import { CallHistoryAction } from './CallHistoryAction';
import { EndShowAction } from './EndShowAction';
import { EventApplicationAction } from './EventApplicationAction';
import { HelpAction } from './HelpAction';
import { PauseShowAction } from './PauseShowAction';
import { SendItemAction } from './SendItemAction';
import { SettingsAction } from './SettingsAction';
import { TwoWayStreamAction } from './TwoWayStreamAction';
import { UpcomingShowActions } from './UpcomingShowActions';

const WiredShowActionsListPage = () => {
  const show = useCurrentShow();
  const { type } = show;
  const isAvailable = useIsHostActionButtonAvailable();
  usePageViewTracking((events) => {
    if (type === 'liveShow') events.sellerLiveShowPageActionSheetViewed();
    if (type === 'upcomingShow') events.sellerUpcomingShowPageActionSheetViewed();
  });
  return (
    <PanelScrollView contentContainerStyle={styles.page}>
      <LayoutMeasurer noFlex>
        <Suspense>
          {isAvailable && (
            <View style={styles.tiles}>
              {type === 'liveShow' && (
                <>
                  <AddTimerAction />
                  <ActivityAction />
                  <AddGiveawayAction />
                  <AuctionListAction />
                  <TwoWayStreamAction />
                  <CallHistoryAction />
                  <SendItemAction />
                  <SettingsAction />
                  <PauseShowAction />
                  <HelpAction />
                  <EndShowAction />
                </>
              )}
              {show.type === 'event' && <EventApplicationAction eventId={show.event.id} />}
              {show.type === 'upcomingShow' && <UpcomingShowActions show={show.upcomingShow} />}
            </View>
          )}
        </Suspense>
      </LayoutMeasurer>
    </PanelScrollView>
  );
};
export default WiredShowActionsListPage;

const styles = StyleSheet.create({
  page: { paddingHorizontal: 12, paddingTop: 8, paddingBottom: 20 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap' },
});
