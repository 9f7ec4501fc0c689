/*
 * Shows the host's video settings without a real broadcast, then a replay player with its controls
 * and the view used while connecting. The three settings share one silent engine, and the player
 * and its controls share one context provider, which is how the controls reach the film.
 */
import { StyleSheet, View } from 'react-native';
import { ReplayPlayer } from '@/components/playback/ReplayPlayer';
import { ReplayPlayerContextProvider } from '@/components/playback/ReplayPlayerContext';
import { ReplayPlayerControls } from '@/components/playback/ReplayPlayerControls';
import { defaultStoreReelVideo } from '@/domain/show/defaultStoreReel';
import { Connecting } from '@/flows/showcase/video/Connecting';
import { AINoiseSettings, AutoFaceFocusSettings, ZoomSettings } from '@/flows/showcase/video/engineSettings';
import { createSilentEngine } from '@/services/video/silentEngine';
import { BothStyles } from './BothStyles';
import { KitGroup } from './KitGroup';

/**
 * Created once when the module loads, so renders and remounts keep using the same engine and its
 * state.
 */
const engine = createSilentEngine();

const Video = () => (
  <BothStyles>
    <KitGroup title="The host's settings">
      <View style={styles.settings}>
        <AINoiseSettings engine={engine} />
        <AutoFaceFocusSettings engine={engine} />
        <ZoomSettings engine={engine} />
      </View>
    </KitGroup>
    <KitGroup title="A film with its controls, and what stands in for a picture">
      <View style={styles.video}>
        <ReplayPlayerContextProvider>
          <ReplayPlayer
            id="kit"
            masterPlayList={defaultStoreReelVideo}
            loop
            style={StyleSheet.absoluteFill}
          />
          <ReplayPlayerControls style={StyleSheet.absoluteFill} />
        </ReplayPlayerContextProvider>
      </View>
      <View style={styles.video}>
        <Connecting style={StyleSheet.absoluteFill} />
      </View>
    </KitGroup>
  </BothStyles>
);
export default Video;

/**
 * The children of `video` fill it absolutely and add no size of their own, so the box needs fixed
 * numbers; 270 by 480 is 9:16.
 */
const styles = StyleSheet.create({
  settings: { width: '100%', maxWidth: 400 },
  video: { width: 270, height: 480 },
});
