import { useShowcaseRoute } from './useShowcaseRoute';

/** What the URL asks for. Links can nest the parameters one level deeper. */
export const useUrlCodeInfo = () => {
  const { params } = useShowcaseRoute();
  const given = 'params' in params && params.params ? { ...params, ...params.params } : params;
  return { urlCode: given.urlCode, reelOnly: 'reel' in given, present: given.present };
};
export const useUrlCode = () => useUrlCodeInfo().urlCode;
