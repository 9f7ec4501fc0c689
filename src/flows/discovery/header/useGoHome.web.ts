/** A site's logo loads its first page afresh. */
export const useGoHome = () => () => location.assign('/');
