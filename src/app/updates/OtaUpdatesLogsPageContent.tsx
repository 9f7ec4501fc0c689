import { KeyboardAvoidingView, StyleSheet, TextInput } from 'react-native';
import { FontFamily } from '@/components/look/FontFamily';
import { useStatusBarStyle } from '@/components/navigation/useStatusBarStyle';
import { otaUpdatesLogs } from '@/services/updates/otaUpdatesLogs';

const OtaUpdatesLogsPageContent = () => {
  useStatusBarStyle('dark');
  return (
    <KeyboardAvoidingView behavior="padding" keyboardVerticalOffset={44} style={styles.page}>
      <TextInput
        style={styles.log}
        value={otaUpdatesLogs.join('\n\n======\n\n')}
        aria-label="OTA Updates Logs"
        multiline
        readOnly
      />
    </KeyboardAvoidingView>
  );
};
export default OtaUpdatesLogsPageContent;

const styles = StyleSheet.create({
  page: { flex: 1 },
  log: {
    flex: 1,
    padding: 12,
    fontFamily: FontFamily.Normal,
    fontSize: 12,
    color: '#222',
    textAlignVertical: 'top',
    backgroundColor: '#f5f5f5',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#ccc',
  },
});
