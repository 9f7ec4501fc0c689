import { useCurrentShareLink } from './useCurrentShareLink';

export const useCurrentShareLinkId = () => useCurrentShareLink()[0];
