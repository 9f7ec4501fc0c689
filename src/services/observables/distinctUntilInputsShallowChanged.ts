import { distinctUntilChanged } from 'rxjs';
import { isArrayEqual } from '@/domain/basics/isArrayEqual';

export const distinctUntilInputsShallowChanged = <T extends readonly unknown[]>() =>
  distinctUntilChanged<T>(isArrayEqual);
