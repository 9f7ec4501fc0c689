import { useId } from 'react';

/** Returns a unique id for a gradient or clip path, and the `url(#…)` with which a fill or stroke refers to it. */
export const useUniqueSvgElementId = (): [id: string, reference: string] => {
  const id = `svg${useId().replace(/\W/g, '')}`;
  return [id, `url(#${id})`];
};
