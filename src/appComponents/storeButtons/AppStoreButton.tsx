import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Colors } from '@/components/look/Colors';
import { openWebPage } from '@/components/platform/openWebPage';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useCurrentShareLinkId } from '@/services/campaigns/useCurrentShareLinkId';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { storeAddresses } from '@/services/updates/storeAddresses';
import { StoreBadge } from './StoreBadge';

const strokes = 'M13.2 4 5.6 17M10.8 4l5.3 9.2M18.4 17l-1-1.8M2.8 13.4h10M16.6 13.4h4.6M4.6 18.6 4 19.7';

export const AppStoreButton = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const linkId = useCurrentShareLinkId();
  return (
    <StoreBadge
      mark={
        <Svg width={22} height={22} viewBox="0 0 24 24">
          <Path d={strokes} stroke={Colors.White} strokeWidth={2.2} strokeLinecap="round" fill="none" />
        </Svg>
      }
      caption="Download on the"
      store="App Store"
      style={style}
      onPress={() => {
        AnalyticEvents.default.campaignWebAppDownloadUpsellAppstorePressed({ linkId });
        openWebPage(storeAddresses.ios).catch(onErrorAlert);
      }}
    />
  );
};
