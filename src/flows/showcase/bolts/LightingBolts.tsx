import { memo, useCallback, useEffect, useState } from 'react';
import type { Observable } from 'rxjs';
import LightingBolt from './LightingBolt';

export interface LightingBoltsProps {
  /** Pictures to draw instead of the built-in bolt. */
  lightingBoltUrls?: string[];
  /** Emits an id for each new bolt. */
  trigger: Observable<string>;
}

interface FlyingBoltProps extends Pick<LightingBoltsProps, 'lightingBoltUrls'> {
  id: string;
  onFinished: (id: string) => void;
}
const FlyingBolt = memo(({ id, onFinished, lightingBoltUrls }: FlyingBoltProps) => (
  <LightingBolt
    lightingBoltUrls={lightingBoltUrls}
    onFinish={useCallback(() => onFinished(id), [id, onFinished])}
  />
));

export const LightingBolts = ({ lightingBoltUrls, trigger }: LightingBoltsProps) => {
  const [flying, setFlying] = useState<string[]>([]);
  useEffect(() => {
    const listening = trigger.subscribe((id) => setFlying((bolts) => [...bolts, id]));
    return () => listening.unsubscribe();
  }, [trigger]);
  const land = useCallback((id: string) => setFlying((bolts) => bolts.filter((bolt) => bolt !== id)), []);
  return flying.map((id) => (
    <FlyingBolt key={id} id={id} onFinished={land} lightingBoltUrls={lightingBoltUrls} />
  ));
};
