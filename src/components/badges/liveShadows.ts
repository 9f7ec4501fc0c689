import { dropShadow } from '@/components/layout/dropShadow';
import type { Theme } from '@/components/look/theme';

const BLUR = 5;

export const boxShadow = ({ colors }: Theme) => dropShadow(0, 0, BLUR, colors.primaryLightColor);
export const boxShadowForGradient = dropShadow(0, 0, BLUR, 'rgba(255, 138, 236, 0.75)');
export const boxShadowForConicGradient = dropShadow(0, 0, BLUR, 'rgba(168, 138, 255, 0.75)');
