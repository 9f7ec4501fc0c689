import { format } from 'date-fns/format';

export const formatUserJoinDate = (joined: Date | null | undefined): string =>
  joined ? format(joined, 'MMM d yyyy') : '';
