import type { Token } from '@backend/wallets/chain';
import { demoWallets } from '@backend/wallets/demoWallets';
import type { Seeding } from './seeding';

const ROBOTS = '0x5fd1c0a3b9e2477d86f05c1b2a9e4d7738c6b1f0';
const STAMPS = '0xa7c3e1f4028b6d95714e3ac0d8f259b61e04c7d3';

const robots = [
  'tin-robot',
  'blue-robot',
  'cherry-handheld',
  'lemon-handheld',
  'grape-handheld',
  'puddle-frog',
];

/** Two sellers can hold gated shows: one for the owners of a token, one for patrons. */
export const seedGates = ({ documents, media }: Seeding) => {
  documents.update('readonlyProfiles/pocketarcade', { nftContracts: [ROBOTS] });
  documents.update('readonlyProfiles/copperkettle', { patreonIdentifier: 'copper-kettle' });
  documents.set('patrons/copper-kettle-ivy.marsh', { personId: 'ivy.marsh', creator: 'copper-kettle' });

  const token = (contract: string, picture: string, i: number): Token => ({
    contract,
    tokenId: String(i + 1),
    imageUri: media(`products/${picture}.webp`),
  });
  const [collector, , tester] = demoWallets();
  const tokens = [token(STAMPS, 'harbor-wave', 0), ...robots.map((picture, i) => token(ROBOTS, picture, i))];
  for (const wallet of [collector, tester])
    if (wallet) documents.set(`nftFakers/${wallet.address}`, { tokens });
};
