import type { Store } from '@/domain/show/Store';
import { categorize } from './categories';
import { type Person, seedPerson } from './people';
import { DAY, hasMedia, type Seeding, type Stored } from './seeding';

export interface Seller extends Person {
  store: string;
  bio: string;
  categories: string[];
  tags: string[];
  creator?: boolean;
  /** Units sold and hours on air since the store opened. */
  sold: number;
  hours: number;
}

/** The id of a seller is the code in the store's address as well. */
export const sellers: Seller[] = [
  {
    id: 'mossandclay',
    store: 'Moss & Clay',
    name: ['Ines', 'Varga'],
    bio: 'Hand-thrown stoneware from a small garden studio. Every glaze is mixed here, so no two pieces match.',
    categories: ['home', 'plants'],
    tags: ['stoneware', 'handmade'],
    phone: '11',
    city: ['Asheville', 'NC', '28801'],
    age: 640,
    sold: 1840,
    hours: 212,
  },
  {
    id: 'courtsidekicks',
    store: 'Courtside Kicks',
    name: ['Dante', 'Okoro'],
    bio: 'Fresh pairs, honest sizing, boxes opened on camera. If it runs small, I will say so.',
    categories: ['sneakers', 'fashion'],
    tags: ['sneakers', 'new'],
    phone: '12',
    city: ['Chicago', 'IL', '60607'],
    age: 410,
    sold: 3265,
    hours: 340,
  },
  {
    id: 'cardharbor',
    store: 'Card Harbor',
    name: ['Theo', 'Lindqvist'],
    bio: 'Packs, singles and sleeves. We open together and everybody cheers.',
    categories: ['cards', 'toys'],
    tags: ['tides-of-ember', 'graded'],
    phone: '13',
    city: ['Duluth', 'MN', '55802'],
    age: 520,
    sold: 5120,
    hours: 468,
  },
  {
    id: 'juniperandhide',
    store: 'Juniper & Hide',
    name: ['Salma', 'Haddad'],
    bio: 'Bags cut, stitched and polished by two sisters. Repairs are free for as long as we can hold a needle.',
    categories: ['bags', 'fashion'],
    tags: ['leather', 'handmade'],
    phone: '14',
    city: ['Santa Fe', 'NM', '87501'],
    age: 730,
    sold: 690,
    hours: 95,
  },
  {
    id: 'secondminute',
    store: 'Second Minute',
    name: ['Hugo', 'Brandt'],
    bio: 'Watches for people who are late anyway. Serviced, regulated and shown under the loupe.',
    categories: ['jewelry'],
    tags: ['watches', 'gifts'],
    phone: '15',
    city: ['Providence', 'RI', '02903'],
    age: 365,
    sold: 415,
    hours: 77,
  },
  {
    id: 'cuddlepost',
    store: 'Cuddle Post',
    name: ['Mia', 'Tanaka'],
    bio: 'Plush friends with names, birthdays and a letter in the box.',
    categories: ['toys'],
    tags: ['plush', 'gifts'],
    phone: '16',
    city: ['San Jose', 'CA', '95112'],
    age: 298,
    sold: 2210,
    hours: 160,
  },
  {
    id: 'oakandwhistle',
    store: 'Oak & Whistle',
    name: ['Bram', 'Visser'],
    bio: 'Wooden and tin toys that survive siblings. Painted with colours you could lick.',
    categories: ['toys', 'home'],
    tags: ['wooden', 'handmade'],
    phone: '17',
    city: ['Holland', 'MI', '49423'],
    age: 455,
    sold: 980,
    hours: 118,
  },
  {
    id: 'lowhum',
    store: 'Low Hum Audio',
    name: ['Priya', 'Nair'],
    bio: 'Headphones and speakers, tested with the songs you send me.',
    categories: ['tech', 'books'],
    tags: ['audio'],
    phone: '18',
    city: ['Nashville', 'TN', '37203'],
    age: 240,
    sold: 735,
    hours: 132,
  },
  {
    id: 'shutterattic',
    store: 'Shutter Attic',
    name: ['Walt', 'Jensen'],
    bio: 'Film cameras with a past: cleaned, loaded, tried out. The first roll is in the parcel.',
    categories: ['tech'],
    tags: ['film', 'vintage'],
    phone: '19',
    city: ['Omaha', 'NE', '68102'],
    age: 610,
    sold: 388,
    hours: 104,
  },
  {
    id: 'loomhouse',
    store: 'Loomhouse',
    name: ['Amara', 'Diallo'],
    bio: 'Clothes you reach for on Monday. I try everything on, you ask everything.',
    categories: ['fashion', 'bags'],
    tags: ['cotton', 'new'],
    phone: '20',
    city: ['Atlanta', 'GA', '30312'],
    age: 505,
    sold: 2790,
    hours: 251,
  },
  {
    id: 'northfold',
    store: 'Northfold Outdoor',
    name: ['Kai', 'Nakoa'],
    bio: 'Packs and warm things, carried up a hill before they go into the shop.',
    categories: ['bags', 'fashion'],
    tags: ['outdoor'],
    phone: '21',
    city: ['Boulder', 'CO', '80302'],
    age: 180,
    sold: 512,
    hours: 58,
  },
  {
    id: 'fernstreet',
    store: 'Fern Street',
    name: ['Rosa', 'Quintero'],
    bio: 'Happy plants with honest care cards. Bring your sick ones to the show, we will look together.',
    categories: ['plants', 'home'],
    tags: ['indoor', 'easy-care'],
    phone: '22',
    city: ['Sacramento', 'CA', '95814'],
    age: 388,
    sold: 1620,
    hours: 190,
  },
  {
    id: 'dewpoint',
    store: 'Dewpoint Skin',
    name: ['Yuna', 'Seo'],
    bio: 'Short ingredient lists and long conversations. Patch test first, always.',
    categories: ['beauty'],
    tags: ['skincare', 'gentle'],
    creator: true,
    phone: '23',
    city: ['Los Angeles', 'CA', '90013'],
    age: 140,
    sold: 1175,
    hours: 84,
  },
  {
    id: 'velvethour',
    store: 'Velvet Hour',
    name: ['Colette', 'Marchand'],
    bio: 'Lipstick, perfume and the confidence to wear both to the bakery.',
    categories: ['beauty', 'jewelry'],
    tags: ['makeup', 'gifts'],
    creator: true,
    phone: '24',
    city: ['New Orleans', 'LA', '70116'],
    age: 330,
    sold: 1940,
    hours: 143,
  },
  {
    id: 'paperlantern',
    store: 'The Paper Lantern',
    name: ['Omar', 'Rahimi'],
    bio: 'A bookshop that reads to you. First lines every week, spoilers never.',
    categories: ['books'],
    tags: ['fiction', 'gifts'],
    phone: '25',
    city: ['Ann Arbor', 'MI', '48104'],
    age: 690,
    sold: 1330,
    hours: 176,
  },
  {
    id: 'sunnysiderecords',
    store: 'Sunny Side Records',
    name: ['Jonah', 'Reyes'],
    bio: 'New pressings and old friends on vinyl. We listen to side A before you decide.',
    categories: ['books', 'tech'],
    tags: ['vinyl'],
    phone: '26',
    city: ['Oakland', 'CA', '94607'],
    age: 475,
    sold: 1510,
    hours: 220,
  },
  {
    id: 'copperkettle',
    store: 'Copper Kettle',
    name: ['Lin', 'Zhou'],
    bio: 'Loose leaf tea, honey from the hill behind the house, and chocolate for the third cup.',
    categories: ['pantry', 'home'],
    tags: ['tea', 'gifts'],
    phone: '27',
    city: ['Portland', 'ME', '04101'],
    age: 560,
    sold: 2480,
    hours: 128,
  },
  {
    id: 'littleorbit',
    store: 'Little Orbit',
    name: ['Noor', 'Aziz'],
    bio: 'Small jewellery with big plans. Made at one bench, by two hands.',
    categories: ['jewelry', 'fashion'],
    tags: ['handmade', 'gifts'],
    phone: '28',
    city: ['Minneapolis', 'MN', '55401'],
    age: 265,
    sold: 870,
    hours: 91,
  },
  {
    id: 'glowroom',
    store: 'Glow Room',
    name: ['Freya', 'Holm'],
    bio: 'Candles poured on quiet evenings and a lamp or two for the loud ones.',
    categories: ['home'],
    tags: ['candles', 'handmade'],
    phone: '29',
    city: ['Burlington', 'VT', '05401'],
    age: 215,
    sold: 1265,
    hours: 73,
  },
  {
    id: 'pocketarcade',
    store: 'Pocket Arcade',
    name: ['Leo', 'Barros'],
    bio: 'Tiny consoles, new batteries, old high scores. Beat mine on air and shipping is on me.',
    categories: ['tech', 'toys'],
    tags: ['retro', 'games'],
    creator: true,
    phone: '30',
    city: ['San Diego', 'CA', '92101'],
    age: 120,
    sold: 640,
    hours: 66,
  },
];

const featured = ['fernstreet', 'mossandclay', 'cuddlepost', 'littleorbit', 'courtsidekicks', 'paperlantern'];

export const seedSellers = (seeding: Seeding) => {
  const { documents, at, media, profile } = seeding;
  for (const seller of sellers) {
    const { id, store, bio, tags, age, creator } = seller;
    const storeType = creator ? 'Creator' : 'Business';
    const seat = seedPerson(
      seeding,
      seller,
      {
        userType: 'verifiedSeller',
        storeFrontName: store,
        urlCode: id,
        storeType,
        badges: { activeSeller: true },
      },
      ['user', 'seller'],
    );
    documents.update(`privateProfiles/${id}`, { sellerShippingAddress: seat });
    documents.update(`readonlyProfiles/${id}`, { sellerCategoryConfirmed: true, taxIDConfirmed: true });

    const film = `films/${id}.webm`;
    const cover = media(`stores/${id}.webp`);
    documents.set(`stores/${id}`, {
      name: store,
      bio,
      tags,
      storeType,
      profile: profile(id),
      // An invite code has six characters at most.
      sellerPasscode: id.slice(0, 6).toUpperCase(),
      defaultCoverImage: cover,
      evergreenVideo: hasMedia(film) ? { videoURL: media(film), previewImageURL: cover } : undefined,
      createdAt: at(-age * DAY),
    } satisfies Stored<Store>);
    documents.set(`stores/${id}/pickupAddresses/studio`, {
      ...seat,
      pickupNote: 'Ring the bell twice.',
      isDefault: true,
    });
    categorize(seeding, 'STORE', id, seller.categories);
  }
  featured.forEach((userId, position) => {
    documents.set(`featuredStores/${userId}`, {
      userId,
      position,
      store: { id: userId, ...documents.get(`stores/${userId}`) },
    });
  });
};
