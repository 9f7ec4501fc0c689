import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { ProfilesRandomSelector } from './ProfilesRandomSelector';
import { ProfilesRandomSelectorResult } from './ProfilesRandomSelectorResult';
import { pickAtRandom, type RandomSelectorModalState } from './RandomSelectorModalContext';

interface RandomSelectorModalProps {
  state: Exclude<RandomSelectorModalState, { type: 'inactive' }>;
  onClose: () => void;
}

const RandomSelectorModal = ({ state, onClose }: RandomSelectorModalProps) => {
  if (state.type === 'showingResult')
    return (
      <View style={styles.layer}>
        <ProfilesRandomSelectorResult winnerProfile={state.user} onClose={onClose} />
      </View>
    );
  const { users, deferredSelectedUser } = state;
  const select = deferredSelectedUser && (() => deferredSelectedUser.resolve(pickAtRandom(users)));
  return (
    <Animated.View entering={FadeIn.duration(200)} style={styles.layer}>
      <ProfilesRandomSelector profiles={users} onPressSelect={select} onClose={onClose} />
    </Animated.View>
  );
};
export default RandomSelectorModal;

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
});
