import { Platform, StyleSheet, View } from 'react-native';
import { WiredSendMessageButton } from '@/appComponents/chat/WiredSendMessageButton';
import { useCurrentShow, useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { Button } from '@/components/buttons/Button';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { PanelBottomView } from '@/components/sheets/PanelBottomView';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { showInfo } from '@/domain/show/showInfo';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useCurrentShareLinkId } from '@/services/campaigns/useCurrentShareLinkId';
import { useStableRef } from '@/services/observables/useStableRef';
import { AutomaticNextShow } from './AutomaticNextShow';
import { ShowIsOverContent } from './ShowIsOverContent';
import { createShowIsOver, ShowIsOverContext } from './ShowIsOverContext';
import { WiredActionButton } from './WiredActionButton';

export interface ShowIsOverParams {
  /** True if the viewer saw the show end. Only then does the next show open by itself. */
  wasWatching: boolean;
}

const ShowIsOverScreen = ({ wasWatching }: ShowIsOverParams) => {
  const { rpx } = useResponsiveContext();
  const show = useCurrentShow();
  const isNested = useIsCurrentShowNested();
  const navigation = useRootNavigation();
  const linkId = useCurrentShareLinkId();
  const { seller } = showInfo(show);
  usePageViewTracking((events) => {
    if (show.type === 'liveShow') events.showcaseShowOverShown({ showType: show.type, linkId });
  });
  return (
    <ShowIsOverContext value={useStableRef(createShowIsOver)}>
      <View style={styles.page}>
        <PanelScrollView contentContainerStyle={{ paddingTop: rpx(120), paddingBottom: rpx(20) }}>
          <ShowIsOverContent seller={seller} actionButton={seller && <WiredActionButton user={seller} />} />
        </PanelScrollView>
        {!isNested && (
          <PanelBottomView style={{ gap: rpx(5) }}>
            {seller && Platform.OS !== 'web' && (
              <WiredSendMessageButton targetUserId={seller.id}>
                {({ onPress }) => (
                  <Button title="Send Message" whiteText backgroundColor="#555" onPress={onPress} />
                )}
              </WiredSendMessageButton>
            )}
            <Button
              title="Discover More"
              whiteText
              backgroundColor={wasWatching ? Colors.DisabledSolid : undefined}
              onPress={() => navigation.navigate('home', undefined, { pop: true })}
            />
            {wasWatching && <AutomaticNextShow />}
          </PanelBottomView>
        )}
      </View>
    </ShowIsOverContext>
  );
};
export default ShowIsOverScreen;

const styles = StyleSheet.create({ page: { flex: 1 } });
