import { gradientFill } from './gradientFill';

export const Gradient5 = gradientFill('#6E6E73', '#2C2C2E');
