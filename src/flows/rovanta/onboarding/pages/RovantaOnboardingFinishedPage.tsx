/*
 * Shows the last step of the setup: the icon and the success texts make their entrance while an
 * animation plays over the whole page. Once the animation has finished, hasPlayed removes the
 * overlay for as long as the page stays mounted. The button comes from the page container, where
 * the `finished` step calls the context's `finish`.
 */
import confetti from '@assets/shows/celebrations/gift.json';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { AnimationPlayer } from '@/components/platform/AnimationPlayer';
import { Entrance } from '@/flows/rovanta/Entrance';
import { PageTexts } from '@/flows/rovanta/onboarding/components/PageTexts';
import { RovantaOnboardingPageContainer } from '@/flows/rovanta/onboarding/frame/RovantaOnboardingPageContainer';
import { PageIcon } from '@/flows/rovanta/PageIcon';

const Finished = () => {
  const { rpx } = useResponsiveContext();
  const [hasPlayed, setHasPlayed] = useState(false);
  return (
    <View style={styles.page}>
      <RovantaOnboardingPageContainer step="finished">
        <Entrance duration={1000} fromScale={0.25} style={styles.column}>
          <PageIcon size={rpx(140)} />
          <PageTexts
            title="Success!"
            message="Rovanta is now ready to automate your Instagram conversations! Let's Go!"
          />
        </Entrance>
      </RovantaOnboardingPageContainer>
      {!hasPlayed && (
        <View style={styles.overlay}>
          <AnimationPlayer
            source={confetti}
            onFinish={() => setHasPlayed(true)}
            style={StyleSheet.absoluteFill}
          />
        </View>
      )}
    </View>
  );
};

export const RovantaOnboardingFinishedPage = wrapNavigatorScreen(Finished);

/**
 * The negative offsets stretch the overlay past the page's edges, and `overflow: 'hidden'` on the
 * page clips what sticks out. With pointerEvents 'none', the button can be pressed while the
 * animation still plays.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  column: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  overlay: { position: 'absolute', left: -100, right: -170, top: -50, bottom: 0, pointerEvents: 'none' },
});
