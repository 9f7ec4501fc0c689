import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { useUniqueSvgElementId } from '@/components/layout/useUniqueSvgElementId';
import { openWebPage } from '@/components/platform/openWebPage';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useCurrentShareLinkId } from '@/services/campaigns/useCurrentShareLinkId';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { storeAddresses } from '@/services/updates/storeAddresses';
import { StoreBadge } from './StoreBadge';

const PlayMark = () => {
  const [id, reference] = useUniqueSvgElementId();
  return (
    <Svg width={22} height={22} viewBox="0 0 24 24">
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="1" y2="1">
          <Stop offset="0" stopColor="#00c3ff" />
          <Stop offset="1" stopColor="#1be2fa" />
        </LinearGradient>
      </Defs>
      <Path d="M4 2.6v18.8L13.4 12Z" fill={reference} />
      <Path d="M4 2.6 13.4 12l3.1-3.1L5.4 2.3a1 1 0 0 0-1.4.3Z" fill="#00f076" />
      <Path d="M4 21.4 13.4 12l3.1 3.1L5.4 21.7a1 1 0 0 1-1.4-.3Z" fill="#ff3a44" />
      <Path d="m16.5 8.9 3.9 2.3a1 1 0 0 1 0 1.6l-3.9 2.3L13.4 12Z" fill="#ffd500" />
    </Svg>
  );
};

export const PlayStoreButton = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const linkId = useCurrentShareLinkId();
  return (
    <StoreBadge
      mark={<PlayMark />}
      caption="GET IT ON"
      store="Google Play"
      style={style}
      onPress={() => {
        AnalyticEvents.default.campaignWebAppDownloadUpsellGoogleplayPressed({ linkId });
        openWebPage(storeAddresses.android).catch(onErrorAlert);
      }}
    />
  );
};
