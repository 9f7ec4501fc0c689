import { use } from 'react';
import { CurrentShowContext } from './CurrentShowProvider';

const useCurrentShowContext = () => {
  const value = use(CurrentShowContext);
  if (!value) throw new Error('There is no CurrentShowProvider around this component');
  return value;
};

export const useCurrentShow = () => useCurrentShowContext().show;
export const useIsCurrentShowNested = () => useCurrentShowContext().isNested;
/** Undefined outside a show. */
export const useSafeCurrentShow = () => use(CurrentShowContext)?.show;
