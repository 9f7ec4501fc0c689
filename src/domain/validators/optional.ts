import { type ValidationResult, valid } from './ValidationResult';

export const optional = (): ValidationResult => valid;
