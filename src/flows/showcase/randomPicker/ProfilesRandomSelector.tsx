import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import type { PickerUser } from '@/domain/show/showMessages';
import { BubblesInitialAndLoopingAnimation } from './BubblesInitialAndLoopingAnimation';
import { SelectorGradientBgContainer } from './SelectorGradientBgContainer';
import { SelectorHeader } from './SelectorHeader';

interface ProfilesRandomSelectorProps {
  profiles: PickerUser[];
  /** If set, there is a "Select" button, which ends the draw. */
  onPressSelect?: () => void;
  onClose: () => void;
}

export const ProfilesRandomSelector = ({ profiles, onPressSelect, onClose }: ProfilesRandomSelectorProps) => (
  <SelectorGradientBgContainer style={styles.box}>
    <BubblesInitialAndLoopingAnimation users={profiles} />
    <SelectorHeader title="Selecting Winner" onClose={onClose} />
    {onPressSelect && (
      <View style={styles.action}>
        <Button title="Select" onPress={onPressSelect} />
      </View>
    )}
  </SelectorGradientBgContainer>
);

const styles = StyleSheet.create({
  box: { width: 355, height: 620, justifyContent: 'space-between' },
  action: { marginHorizontal: 20, marginBottom: 8 },
});
