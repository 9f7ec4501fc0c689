import { gradientFill } from './gradientFill';

export const Gradient2 = gradientFill('#F0384A', '#B527C9');
