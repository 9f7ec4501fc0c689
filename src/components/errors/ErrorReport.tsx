import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Typography } from '@/components/look/Typography';

interface ErrorReportProps {
  message: string;
  /** The id of the crash report. */
  eventId?: string;
  onTryAgain: () => void;
}

/** What users see after a crash: the message, and a button to try again. */
export const ErrorReport = ({ message, eventId, onTryAgain }: ErrorReportProps) => (
  <View style={styles.column}>
    <Typography.Title level={1} mb={12}>
      Oops
    </Typography.Title>
    <Typography.Title level={3} mb={5}>
      Something went wrong...
    </Typography.Title>
    <Typography.Body mb={10}>{message}</Typography.Body>
    {eventId && <Typography.Body mb={10}>CrashId: {eventId}</Typography.Body>}
    <Button title="Try again" onPress={onTryAgain} style={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  column: { alignSelf: 'center', width: '90%', maxWidth: 500, paddingHorizontal: 25 },
  button: { marginHorizontal: -10 },
});
