import { US_STATES } from '@/domain/enums/addresses';
import { errorMessage } from './errorMessage';
import { validIf } from './ValidationResult';

export const validateUSState = (value: string) =>
  validIf(
    US_STATES.some((code) => code === value),
    errorMessage.state,
  );
