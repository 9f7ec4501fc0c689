import { format } from 'date-fns/format';

export const formatUserBadgeEarnedDate = (earned: Date | null | undefined): string =>
  earned ? format(earned, 'MM/dd/yyyy') : '';
