import { gradientFill } from './gradientFill';

export const Gradient7 = gradientFill('#0E8F82', '#0B6C8C');
