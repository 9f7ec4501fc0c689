import { appFileUrl } from '@/domain/appFileUrl';

/** Where the viewers of a live show tip its host. A show has one at most. */
export interface TipJar {
  id: string;
  name: string;
  description: string;
  defaultImage: string;
  minimumAmount: number;
  stepAmount: number;
}

/** Tip jars differ only in the host's description. */
export const newTipJar = (description: string): Omit<TipJar, 'id'> => ({
  name: 'TipJar',
  description,
  defaultImage: appFileUrl('default-tip-jar.png'),
  minimumAmount: 1,
  stepAmount: 1,
});

/** In whole dollars. The jar's own `minimumAmount` and `stepAmount` are ignored. */
export const kTipRange = { min: 1, max: 100 };

export const isTipAmount = (amount: number) =>
  Number.isInteger(amount) && amount >= kTipRange.min && amount <= kTipRange.max;
