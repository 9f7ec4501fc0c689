import { StyleSheet, View } from 'react-native';
import { Colors } from '@/components/look/Colors';
import { Confetti } from '@/components/look/Confetti';
import { Typography } from '@/components/look/Typography';
import { fullDisplayName } from '@/domain/profile/fullDisplayName';
import type { PickerUser } from '@/domain/show/showMessages';
import { BubbleMaskedAvatar } from './BubbleMaskedAvatar';
import { SelectorGradientBgContainer } from './SelectorGradientBgContainer';
import { SelectorHeader } from './SelectorHeader';

interface ProfilesRandomSelectorResultProps {
  winnerProfile: PickerUser;
  onClose: () => void;
}

const Name = ({ text }: { text: string }) => (
  <Typography.Text bold size={14} lineHeight={22} align="center" color={Colors.White}>
    {text}
  </Typography.Text>
);

export const ProfilesRandomSelectorResult = ({
  winnerProfile,
  onClose,
}: ProfilesRandomSelectorResultProps) => (
  <SelectorGradientBgContainer style={styles.box}>
    <Confetti />
    <SelectorHeader title="Winner" onClose={onClose} />
    <View style={styles.winner}>
      <BubbleMaskedAvatar profile={winnerProfile} size={194} style={styles.picture} />
      <Name text={fullDisplayName(winnerProfile)} />
      {winnerProfile.username && <Name text={`@${winnerProfile.username}`} />}
    </View>
  </SelectorGradientBgContainer>
);

const styles = StyleSheet.create({
  box: { width: 250, height: 372 },
  winner: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { marginBottom: 22 },
});
