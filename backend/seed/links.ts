import type { Seeding } from './seeding';

/** Ada's invitation: "/?c=LINK1". */
export const seedLinks = ({ documents }: Seeding) =>
  documents.set('links/LINK1', { type: 'SHARE', method: 'GENERIC', userId: 'ada' });
