import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { isNotNull } from '@/domain/basics/isNotNull';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { lastingShowId } from '@/domain/show/lastingShowId';
import { ShowInPassing } from '@/flows/showcase/page/ShowInPassing';

/**
 * The show's picture, until its room has loaded. The previous show's picture fades out on top, to avoid a black flash.
 */
export const PosterUnderRoom = ({ show, children }: PropsWithChildren<{ show: CurrentShow }>) => {
  const [{ latest, before }, setShown] = useState<{ latest: CurrentShow; before?: CurrentShow }>({
    latest: show,
  });
  if (lastingShowId(latest) !== lastingShowId(show)) setShown({ latest: show, before: latest });
  return (
    <View style={StyleSheet.absoluteFill}>
      {[show, before].filter(isNotNull).map((one) => (
        <Animated.View
          key={lastingShowId(one)}
          pointerEvents="none"
          style={[styles.layer, one === show ? styles.present : styles.leaving]}
        >
          <ShowInPassing show={one} />
        </Animated.View>
      ))}
      <View style={[styles.layer, styles.room]}>{children}</View>
    </View>
  );
};

const styles = {
  ...StyleSheet.create({ layer: StyleSheet.absoluteFill, room: { zIndex: 1 } }),
  ...css.create({
    present: { zIndex: 0 },
    leaving: {
      zIndex: 2,
      opacity: 0,
      animationName: { from: { opacity: 1 } },
      animationDuration: 300,
      animationDelay: 200,
      animationFillMode: 'backwards',
    },
  }),
};
