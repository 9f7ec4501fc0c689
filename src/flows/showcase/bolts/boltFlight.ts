import { useState } from 'react';
import { useParentLayout } from '@/components/layout/useParentLayout';

const builtIn: number = require('@assets/shows/bolt.png');

export interface LightingBoltProps {
  lightingBoltUrls?: string[];
  onFinish: () => void;
}

export const boltBox = { position: 'absolute', width: 135, height: 207 } as const;

/**
 * How a bolt rises. Browsers have no springs: they use `curve` over `time` ms, which stays within 2 % of the spring.
 */
export const RISE = {
  spring: { damping: 80, stiffness: 500, energyThreshold: 0.001 },
  curve: 'cubic-bezier(0.2, 0, 0.25, 0.85)',
  time: 430,
};
/** How long the bolt then drifts away, rests and fades, in ms. */
export const DRIFT = 500;
export const REST = 1000;
export const FADE = 1000;

const between = (low: number, high: number) => low + Math.random() * (high - low);

const planFlight = (width: number, height: number) => {
  const adrift = { x: between(-width, 100), y: -height + between(100, 200), turn: between(-100, 100) };
  return {
    place: { right: between(-20, 20), bottom: between(-20, 20) },
    /** How the bolt looks at the start, risen, adrift and gone. `presence` is both its opacity and its scale. */
    looks: [
      { presence: 0, x: 0, y: 0, turn: between(-50, 50) },
      { presence: 1, x: 0, y: between(-100, -50), turn: between(-10, 10) },
      { presence: 0.5, ...adrift },
      { presence: 0, ...adrift },
    ] as const,
  };
};
export type BoltLook = Record<'presence' | 'x' | 'y' | 'turn', number>;

/** Picks a bolt's picture, starting point and path at random, once for its whole life. */
export const useBoltFlight = (lightingBoltUrls: string[] = []) => {
  const { width = 0, height = 0 } = useParentLayout() ?? {};
  const [flight] = useState(() => ({
    ...planFlight(width, height),
    source: lightingBoltUrls[Math.floor(Math.random() * lightingBoltUrls.length)] ?? builtIn,
  }));
  return flight;
};
