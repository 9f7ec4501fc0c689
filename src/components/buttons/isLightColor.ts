import { colord } from 'colord';

/** Text on a light colour is black, on a dark one white. */
export const isLightColor = (color: string) => colord(color).isLight();
