import { useId } from 'react';

/** An id for a gradient or clip path of this very drawing, and the text by which a fill or stroke points at it. */
export const useUniqueSvgElementId = (): [id: string, reference: string] => {
  const id = `svg${useId().replace(/\W/g, '')}`;
  return [id, `url(#${id})`];
};
