import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { ProfilesRandomSelector } from './ProfilesRandomSelector';
import { ProfilesRandomSelectorResult } from './ProfilesRandomSelectorResult';
import { pickAtRandom, type RandomSelectorModalState } from './RandomSelectorModalContext';

interface RandomSelectorModalProps {
  state: Exclude<RandomSelectorModalState, { type: 'inactive' }>;
  onClose: () => void;
}

const Box = ({ state, onClose }: RandomSelectorModalProps) => {
  if (state.type === 'showingResult')
    return <ProfilesRandomSelectorResult winnerProfile={state.user} onClose={onClose} />;
  const { users, deferredSelectedUser } = state;
  const select = deferredSelectedUser && (() => deferredSelectedUser.resolve(pickAtRandom(users)));
  return <ProfilesRandomSelector profiles={users} onPressSelect={select} onClose={onClose} />;
};

const RandomSelectorModal = (props: RandomSelectorModalProps) => (
  <Animated.View entering={FadeIn.duration(200)} exiting={FadeOut.duration(200)} style={styles.layer}>
    <Box {...props} />
  </Animated.View>
);
export default RandomSelectorModal;

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.35)',
  },
});
