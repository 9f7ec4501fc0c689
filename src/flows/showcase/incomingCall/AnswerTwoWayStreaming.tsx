import { StyleSheet, View } from 'react-native';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { Avatar } from '@/components/avatars/Avatar';
import { AsyncButton } from '@/components/buttons/AsyncButton';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import AppModal from '@/components/modals/AppModal';

interface AnswerTwoWayStreamingProps {
  visible: boolean;
  storeName?: string;
  storeAvatar?: string;
  onAnswer: () => unknown;
  onDecline: () => unknown;
}

/** Asks the user to answer or decline a call from the host. It can't be dismissed otherwise. */
export const AnswerTwoWayStreaming = ({
  visible,
  storeName,
  storeAvatar,
  onAnswer,
  onDecline,
}: AnswerTwoWayStreamingProps) => {
  const { primaryLightColor } = useTheme().colors;
  return (
    <AppModal visible={visible}>
      <View style={styles.card}>
        <View style={styles.caller}>
          <View style={styles.words}>
            <Typography.H3>{storeName || 'The Host'}</Typography.H3>
            <Typography.Text color={Colors.Gray2}>Is calling you</Typography.Text>
          </View>
          <View style={[styles.ring, { borderColor: primaryLightColor }]}>
            <Avatar avatar={storeAvatar} size={60} />
          </View>
        </View>
        <AsyncButton title="Answer" onPress={onAnswer} />
        <AsyncButton title="Decline" backgroundColor={Colors.Gray8} onPress={onDecline} />
        <SecondPressGuard />
      </View>
    </AppModal>
  );
};

const styles = StyleSheet.create({
  card: { padding: 24, gap: 10 },
  caller: { flexDirection: 'row', alignItems: 'center', gap: 16, marginBottom: 12 },
  words: { flex: 1, gap: 4 },
  ring: { padding: 2, borderWidth: 3, borderRadius: 35 },
});
