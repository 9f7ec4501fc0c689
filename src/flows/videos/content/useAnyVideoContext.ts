import { use } from 'react';
import { AnyVideoContext } from './AnyVideoContext';

export const useAnyVideoContext = () => {
  const value = use(AnyVideoContext);
  if (!value) throw new Error('There is no AnyVideoContent around this component');
  return value;
};
