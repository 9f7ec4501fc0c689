import type { Profile } from '@/domain/profile/Profile';
import { categorize } from './categories';
import { DAY, type Seeding, type Stored } from './seeding';

export interface Person {
  id: string;
  name: [first: string, last: string];
  /** The last two digits of a phone number that nobody has. */
  phone: string;
  city: [city: string, state: string, postalCode: string];
  /** How many days ago the account was opened. */
  age: number;
}
interface Buyer extends Person {
  bio?: string;
  likes: string[];
}

export const buyers: Buyer[] = [
  {
    id: 'ada',
    name: ['Ada', 'Lindgren'],
    phone: '01',
    city: ['Portland', 'OR', '97205'],
    age: 320,
    bio: 'Here for the pottery, stays for the gossip.',
    likes: ['home', 'plants', 'books'],
  },
  {
    id: 'marcus',
    name: ['Marcus', 'Bell'],
    phone: '02',
    city: ['Atlanta', 'GA', '30303'],
    age: 210,
    bio: 'Size 11. Always size 11.',
    likes: ['sneakers', 'cards', 'tech'],
  },
  {
    id: 'wren',
    name: ['Wren', 'Callaghan'],
    phone: '03',
    city: ['Madison', 'WI', '53703'],
    age: 95,
    likes: ['cards', 'books', 'toys'],
  },
  {
    id: 'devika',
    name: ['Devika', 'Rao'],
    phone: '04',
    city: ['Austin', 'TX', '78701'],
    age: 400,
    bio: 'I buy gifts early and keep half of them.',
    likes: ['jewelry', 'beauty', 'bags'],
  },
  {
    id: 'olu',
    name: ['Olu', 'Adeyemi'],
    phone: '05',
    city: ['Chicago', 'IL', '60611'],
    age: 61,
    likes: ['tech', 'sneakers', 'books'],
  },
  {
    id: 'june',
    name: ['June', 'Whitlock'],
    phone: '06',
    city: ['Burlington', 'VT', '05401'],
    age: 530,
    bio: 'Retired teacher, active collector of teapots.',
    likes: ['home', 'pantry', 'plants'],
  },
  {
    id: 'tomas',
    name: ['Tomas', 'Herrera'],
    phone: '07',
    city: ['Tucson', 'AZ', '85701'],
    age: 150,
    likes: ['cards', 'sneakers', 'fashion'],
  },
  {
    id: 'hana',
    name: ['Hana', 'Ito'],
    phone: '08',
    city: ['Seattle', 'WA', '98101'],
    age: 27,
    likes: ['toys', 'beauty', 'pantry'],
  },
  {
    id: 'felix',
    name: ['Felix', 'Moreau'],
    phone: '09',
    city: ['New Orleans', 'LA', '70112'],
    age: 275,
    likes: ['plants', 'books', 'fashion'],
  },
  {
    id: 'zola',
    name: ['Zola', 'Mbeki'],
    phone: '10',
    city: ['Brooklyn', 'NY', '11201'],
    age: 188,
    bio: 'Earrings first, outfit second.',
    likes: ['jewelry', 'fashion', 'beauty'],
  },
];

const streets = ['Alder Street', 'Harbor Road', 'Maple Avenue', 'Quarry Lane', 'Juniper Court'];

/** Creates what every user has: an account to sign in to by phone, and the three profile documents. */
export const seedPerson = (
  { accounts, documents, at, media }: Seeding,
  { id, name, phone, city: [city, state, postalCode], age }: Person,
  profile: Partial<Stored<Profile>>,
  roles: string[] = [],
) => {
  const [firstName, lastName] = name;
  const username = `${firstName}_${lastName}`.toLowerCase();
  const email = `${username}@example.com`;
  const phoneNumber = `+1202555${`01${phone}`}`;
  const address = {
    firstName,
    lastName,
    email,
    primaryPhone: phoneNumber,
    line1: `${Number(phone) * 7 + 12} ${streets[Number(phone) % streets.length]}`,
    line2: '',
    city,
    state,
    postalCode,
    country: 'US',
    compareHash: `home-${id}`,
  };
  accounts.put({ uid: id, email, phoneNumber, displayName: name.join(' '), claims: { roles } });
  documents.set(`profiles/${id}`, {
    firstName,
    lastName,
    username,
    avatar: media(`people/${id}.webp`),
    createdAt: at(-age * DAY),
    ...profile,
  } satisfies Stored<Profile>);
  documents.set(`privateProfiles/${id}`, {
    email,
    phoneNumber,
    defaultAddress: address,
    extraAddresses: [],
    watchPasscodeCount: 1,
  });
  documents.set(`readonlyProfiles/${id}`, { userGroupIds: ['GENERAL_USER_GROUP_ID'] });
  return address;
};

export const seedBuyers = (seeding: Seeding) => {
  for (const { likes, bio, ...person } of buyers) {
    seedPerson(seeding, person, { userType: 'normal', bio }, ['user']);
    categorize(seeding, 'USER', person.id, likes);
  }
};
