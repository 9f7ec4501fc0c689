import { Asset } from 'expo-asset';
import { memo, useLayoutEffect, useRef } from 'react';
import { useReducedMotion } from 'react-native-reanimated';
import {
  type BoltLook,
  boltBox,
  DRIFT,
  FADE,
  type LightingBoltProps,
  REST,
  RISE,
  useBoltFlight,
} from './boltFlight';

const LIFE = RISE.time + DRIFT + REST + FADE;
const IN_OUT_QUAD = 'cubic-bezier(0.45, 0, 0.55, 1)';

/** How the bolt looks at `moment`, in ms after its start, and the easing from there to the next keyframe. */
const keyframe = (moment: number, { presence, x, y, turn }: BoltLook, easing = 'linear'): Keyframe => ({
  offset: moment / LIFE,
  easing,
  opacity: presence,
  transform: `translate(${x}px, ${y}px) scale(${presence}) rotate(${turn}deg)`,
});

/** Uses the browser's own animation, which needs no script while it runs: a browser has no UI thread for worklets. */
const LightingBolt = memo(({ lightingBoltUrls, onFinish }: LightingBoltProps) => {
  const { place, looks, source } = useBoltFlight(lightingBoltUrls);
  const picture = useRef<HTMLImageElement>(null);
  const duration = useReducedMotion() ? 0 : LIFE;
  useLayoutEffect(() => {
    if (!picture.current) return;
    const [start, risen, adrift, gone] = looks;
    const flight = picture.current.animate(
      [
        keyframe(0, start, RISE.curve),
        keyframe(RISE.time, risen),
        keyframe(RISE.time + DRIFT, adrift),
        keyframe(LIFE - FADE, adrift, IN_OUT_QUAD),
        keyframe(LIFE, gone),
      ],
      duration,
    );
    flight.onfinish = onFinish;
    return () => flight.cancel();
  }, [looks, duration, onFinish]);
  return (
    <img
      ref={picture}
      alt=""
      src={typeof source === 'string' ? source : Asset.fromModule(source).uri}
      style={{ ...boltBox, ...place, objectFit: 'contain', opacity: 0 }}
    />
  );
});
export default LightingBolt;
