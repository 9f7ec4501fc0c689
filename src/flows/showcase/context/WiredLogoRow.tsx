import type { StyleProp, ViewStyle } from 'react-native';
import { openWebPage } from '@/components/platform/openWebPage';
import { config } from '@/services/environment';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { LogoRow } from './LogoRow';

/** The logo, which opens the same show in the app itself: another site may have embedded this page. */
export const WiredLogoRow = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <LogoRow style={style} onPress={() => openWebPage(config.url + location.pathname).catch(onErrorAlert)} />
);
