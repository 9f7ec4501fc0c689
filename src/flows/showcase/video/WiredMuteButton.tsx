import { StyleSheet } from 'react-native';
import { useFloatingControlsLayout } from '@/flows/showcase/context/useFloatingControlsLayout';
import { useShowCaseContext } from '@/flows/showcase/context/useShowCaseContext';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { MuteButton } from './MuteButton';

/** In the room's upper right corner. */
export const WiredMuteButton = () => {
  const [muted, setMuted] = useBehaviorSubject(useShowCaseContext().muted$);
  const { top, right } = useFloatingControlsLayout().edgePadding;
  return (
    <MuteButton
      muted={muted}
      onToggle={() => setMuted((was) => !was)}
      style={[styles.corner, { top, right }]}
    />
  );
};

const styles = StyleSheet.create({ corner: { position: 'absolute' } });
