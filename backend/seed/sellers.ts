import { DAY, type Seeding } from './seeding';

interface Seller {
  id: string;
  store: string;
  name: [first: string, last: string];
  bio: string;
  /** How many days ago the store opened. */
  age: number;
}

export const sellers: Seller[] = [
  {
    id: 'mossandclay',
    store: 'Moss & Clay',
    name: ['Ines', 'Varga'],
    age: 640,
    bio: 'Hand-thrown stoneware from a small garden studio. Every glaze is mixed here, so no two pieces match.',
  },
  {
    id: 'courtsidekicks',
    store: 'Courtside Kicks',
    name: ['Dante', 'Okoro'],
    age: 410,
    bio: 'Fresh pairs, honest sizing, boxes opened on camera. New colours every Friday.',
  },
  {
    id: 'cardharbor',
    store: 'Card Harbor',
    name: ['Theo', 'Lindqvist'],
    age: 520,
    bio: 'Packs, singles and sleeves. We open together and everybody cheers.',
  },
];

export const seedSellers = ({ documents, at }: Seeding) => {
  for (const { id, store, name, bio, age } of sellers) {
    const [firstName, lastName] = name;
    const profile = {
      firstName,
      lastName,
      storeFrontName: store,
      username: id,
      urlCode: id,
      userType: 'verifiedSeller',
      storeType: 'Business',
      badges: { activeSeller: true },
      createdAt: at(-age * DAY),
    };
    documents.set(`profiles/${id}`, profile);
    documents.set(`stores/${id}`, {
      name: store,
      bio,
      storeType: 'Business',
      profile: { id, ...profile },
      createdAt: at(-age * DAY),
    });
  }
};
