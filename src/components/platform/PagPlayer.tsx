import type { PagPlayerProps } from './PagPlayerProps';

/** Always shows the fallback: no package in the phone builds plays this format. */
export const PagPlayer = ({ fallback }: PagPlayerProps) => fallback;
