import type { StyleProp, ViewStyle } from 'react-native';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import type { LightingBoltMessage } from '@/domain/show/showMessages';
import type { RtmService } from '@/services/channels/RtmService';
import SendLightingBoltActionButton from './SendLightingBoltActionButton';
import { useIsSendLightingBoltAvailable } from './useIsSendLightingBoltAvailable';
import { useSendLightingBolt } from './useSendLightingBolt';

interface WiredSendLightingBoltActionButtonProps {
  lightingBoltRTM: RtmService<LightingBoltMessage>;
  style?: StyleProp<ViewStyle>;
}

const BoltButton = ({ lightingBoltRTM, style }: WiredSendLightingBoltActionButtonProps) => {
  const { actions } = useShowCaseContext();
  return (
    <SendLightingBoltActionButton
      style={style}
      onPress={useSendLightingBolt(lightingBoltRTM)}
      onLongPress={() => actions.current?.present('_showControlsSetting')}
    />
  );
};

/** A press sends a bolt; a long press opens the viewer's settings for the show. */
export const WiredSendLightingBoltActionButton = (props: WiredSendLightingBoltActionButtonProps) =>
  useIsSendLightingBoltAvailable() ? <BoltButton {...props} /> : null;
