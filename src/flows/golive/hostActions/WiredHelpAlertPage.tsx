import { StyleSheet, View } from 'react-native';
import { useLiveStreamIdDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useNavBack } from '@/components/navigation/useNavBack';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';
import { testId } from '@/domain/basics/testId';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { requireUserId } from '@/services/session/requireUserId';
import { TimerIcon } from './icons';

interface HelpAlertPageProps {
  isSending: boolean;
  onSend: () => void;
  onBack: () => void;
}

const HelpAlertPage = ({ isSending, onSend, onBack }: HelpAlertPageProps) => (
  <PanelScrollView contentContainerStyle={styles.page}>
    <View style={styles.space} />
    <View style={styles.icon}>
      <TimerIcon size={70} />
    </View>
    <View style={styles.space} />
    <Typography.Text medium size={14} lineHeight={21} align="center" color="#4a4a4a" style={styles.text}>
      Once your request sent, someone from Zezozoredaz will arrive to your show soon!
    </Typography.Text>
    <Button
      title="Back"
      backgroundColor={Colors.Gray6}
      onPress={onBack}
      style={styles.button}
      testID={testId('back_button')}
    />
    <Button
      title="Send request"
      loading={isSending}
      onPress={onSend}
      style={styles.button}
      testID={testId('ok_button')}
    />
    <View style={styles.lastSpace} />
  </PanelScrollView>
);

/** Lets a host ask the marketplace's staff to come to the show. */
const WiredHelpAlertPage = () => {
  const liveStreamId = useLiveStreamIdDangerously();
  const { storeService } = useServiceFactory();
  const goBack = useNavBack();
  usePageViewTracking((events) => events.sellerLiveShowHelpAlertActionSheetViewed());
  const { loading, onPromise: send } = useOnPromise(async () => {
    await storeService.storeApiControllerSendFeedback({
      sellerId: requireUserId(),
      sendAdminFeedbackRequest: { liveStreamId, message: '' },
    });
    goBack();
  });
  return <HelpAlertPage isSending={loading} onSend={send} onBack={goBack} />;
};
export default WiredHelpAlertPage;

const styles = StyleSheet.create({
  page: { flexGrow: 1, minHeight: 500, paddingHorizontal: 30 },
  space: { flex: 1 },
  lastSpace: { flex: 3 },
  icon: { alignItems: 'center', marginTop: 10 },
  text: { letterSpacing: -0.28, paddingHorizontal: 15 },
  button: { marginTop: 20 },
});
