import { StyleSheet, View } from 'react-native';
import { useStatusBarStyle } from '@/components/navigation/useStatusBarStyle';
import { ShowBackground } from './ShowBackground';

export interface ShowCaseContentImplProps {
  videoOnly?: boolean;
  commentsOnly?: boolean;
  /** The viewer looks back at a show that is over, and knows it. */
  viewingPastShow?: boolean;
  shouldBeMuted?: boolean;
  onEnterFullScreen?: () => void;
}

export const ShowCaseContentImpl = ({ videoOnly }: ShowCaseContentImplProps) => {
  useStatusBarStyle('light');
  if (videoOnly) return <ShowBackground />;
  return (
    <View pointerEvents="box-none" style={styles.room}>
      {/* Back to front. */}
      <ShowBackground />
    </View>
  );
};

const styles = StyleSheet.create({
  room: { flex: 1, backgroundColor: 'white', overflow: 'hidden' },
});
