import type { PagPlayerProps } from './PagPlayerProps';

/** No package of the phone builds plays this format. */
export const PagPlayer = ({ fallback }: PagPlayerProps) => fallback;
