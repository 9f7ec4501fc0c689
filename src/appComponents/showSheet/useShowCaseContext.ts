import { use } from 'react';
import { ShowCaseNavigatorContext } from './ShowCaseNavigatorContext';

export const useShowCaseContext = () => {
  const value = use(ShowCaseNavigatorContext);
  if (!value) throw new Error('[useShowCaseNavigator] must use in ShowCaseNavigatorProvider subtree');
  return value;
};
