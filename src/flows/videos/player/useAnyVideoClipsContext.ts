import { use } from 'react';
import { AnyVideoClipsContext } from './AnyVideoClipsContext';

export const useAnyVideoClipsContext = () => {
  const value = use(AnyVideoClipsContext);
  if (!value) throw new Error('There is no AnyVideoClipsProviderUnmemo around this component');
  return value;
};
