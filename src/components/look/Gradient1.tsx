import { gradientFill } from './gradientFill';

export const Gradient1 = gradientFill('#8F5BFF', '#5B2FD6');
