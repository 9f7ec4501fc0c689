import type { Listing } from '@/domain/listing/Listing';
import { HOUR, type Seeding, type Stored } from './seeding';
import { sellers } from './sellers';
import { stories } from './stories';

export interface Product {
  id: string;
  name: string;
  price: number;
  /** The price while it is on sale. */
  sale?: number;
  /** Either one stock, or the stock of each variant; a variant of two kinds is named "Sand / M". */
  stock: number | Record<string, number>;
  /** What the variants differ in. */
  by?: string;
  /** Of those variants that cost something else. */
  prices?: Record<string, number>;
  /** The brand that makes the product and sends it for the seller. */
  partner?: string;
  freeShipping?: boolean;
  about: string;
}

/** Each store's products, the newest first. */
export const products: Record<string, Product[]> = {
  mossandclay: [
    {
      id: 'speckled-mug',
      name: 'Speckled Breakfast Mug',
      price: 28,
      by: 'Glaze',
      stock: { 'Harbor Blue': 6, Terracotta: 3, Ink: 0 },
      about: 'Holds a generous coffee and sits warm in two hands. Safe in the dishwasher, happier by hand.',
    },
    {
      id: 'moon-vase',
      name: 'Moon Vase',
      price: 64,
      sale: 52,
      stock: 3,
      about: 'A round belly and a narrow neck, made for a single branch. The branch is yours to find.',
    },
    {
      id: 'rainy-day-teapot',
      name: 'Rainy Day Teapot',
      price: 86,
      stock: 2,
      about: 'Pours without a drip, which took eleven tries. Holds four cups.',
    },
    {
      id: 'orchard-bowl',
      name: 'Orchard Bowl',
      price: 72,
      stock: 5,
      about: 'Wide enough for a week of fruit. The glaze runs a little differently on each one.',
    },
    {
      id: 'tall-vase',
      name: 'Tall Window Vase',
      price: 58,
      stock: 0,
      about: 'Slim enough for a windowsill and heavy enough for the cat.',
    },
  ],
  courtsidekicks: [
    {
      id: 'skyline-high',
      name: 'Skyline High Top',
      price: 119,
      sale: 95,
      by: 'Size',
      stock: { 'US 7': 2, 'US 8': 4, 'US 9': 5, 'US 10': 3, 'US 11': 1, 'US 12': 0 },
      about: 'A padded high top with a soft collar. Runs true to size.',
    },
    {
      id: 'daybreak-runner',
      name: 'Daybreak Runner',
      price: 88,
      by: 'Size',
      stock: { 'US 6': 3, 'US 7': 4, 'US 8': 6, 'US 9': 6, 'US 10': 2 },
      about: 'Light, springy and quick to dry: the pair for every day.',
    },
    {
      id: 'corner-court',
      name: 'Corner Court Low',
      price: 74,
      by: 'Size',
      stock: { 'US 8': 2, 'US 9': 3, 'US 10': 3, 'US 11': 4 },
      freeShipping: true,
      about: 'A low court shoe with a suede toe. Half a size up if you wear thick socks.',
    },
    {
      id: 'mint-condition',
      name: 'Mint Condition',
      price: 82,
      sale: 60,
      by: 'Size',
      stock: { 'US 6': 1, 'US 7': 1 },
      about: 'The last pairs of a summer colour that everybody asked about in autumn.',
    },
  ],
  cardharbor: [
    {
      id: 'tides-booster',
      name: 'Tides of Ember Booster Pack',
      price: 6.5,
      stock: 120,
      about:
        'Ten cards, one of them always rare. Opened on air if you like, sealed in the post if you do not.',
    },
    {
      id: 'ember-drake',
      name: 'Ember Drake, Foil',
      price: 45,
      stock: 1,
      about: 'Straight from the pack into a sleeve. Corners sharp, heart warm.',
    },
    {
      id: 'lantern-fox',
      name: 'Lantern Fox, Graded 9',
      price: 140,
      stock: 1,
      freeShipping: true,
      about: 'Sealed in its case with the grade on top. Ships insured.',
    },
    {
      id: 'mossback-golem',
      name: 'Mossback Golem, Foil',
      price: 18,
      sale: 14,
      stock: 4,
      about: 'Slow, loyal and surprisingly hard to get rid of on turn three.',
    },
    {
      id: 'harbor-wave',
      name: 'Harbor Wave, First Print',
      price: 9,
      stock: 11,
      about: 'The card the shop is named after. A good first one to frame.',
    },
  ],
  juniperandhide: [
    {
      id: 'saddle-satchel',
      name: 'Saddle Satchel',
      price: 210,
      stock: 4,
      freeShipping: true,
      about: 'Full-grain leather with a brass clasp. It darkens with the years, as it should.',
    },
    {
      id: 'evergreen-flap-bag',
      name: 'Evergreen Flap Bag',
      price: 195,
      sale: 168,
      stock: 2,
      about: 'The same bag in the green of old library lamps.',
    },
    {
      id: 'ink-flap-bag',
      name: 'Ink Flap Bag',
      price: 195,
      stock: 3,
      about: 'Nearly black until the sun comes out. Fits a book, a bottle and a bad day.',
    },
    {
      id: 'market-tote',
      name: 'Market Tote',
      price: 34,
      by: 'Colour / Size',
      stock: { 'Plum / Small': 2, 'Plum / Medium': 0, 'Sand / Medium': 9 },
      prices: { 'Sand / Medium': 39 },
      about: 'Heavy canvas with a printed fruit. Carries a melon and its friends.',
    },
    {
      id: 'waves-tote',
      name: 'Waves Tote',
      price: 34,
      stock: 26,
      about: 'For the beach and for everything you bring home from it.',
    },
  ],
  secondminute: [
    {
      id: 'meridian-gold',
      name: 'Meridian, Gold Tone',
      price: 165,
      stock: 5,
      about: 'A quiet face, thin hands and a strap that is soft from the first day.',
    },
    {
      id: 'meridian-silver',
      name: 'Meridian, Steel',
      price: 155,
      stock: 6,
      about: 'The same movement in steel, on midnight blue leather.',
    },
    {
      id: 'rosewater-watch',
      name: 'Rosewater',
      price: 148,
      sale: 119,
      stock: 1,
      about: 'A small rose-coloured watch that gets noticed before the ring does.',
    },
    {
      id: 'pulse-watch',
      name: 'Pulse Sport Watch',
      price: 130,
      by: 'Strap',
      stock: { Coral: 8, Black: 5, Sand: 0 },
      about: 'Counts steps, sleeps lightly and can be read in the sun.',
    },
  ],
  cuddlepost: [
    {
      id: 'barnaby-bear',
      name: 'Barnaby the Bear',
      price: 32,
      stock: 18,
      about: 'Born on a Tuesday, afraid of nothing but zips. Surface wash.',
    },
    {
      id: 'clover-bunny',
      name: 'Clover the Bunny',
      price: 32,
      stock: 9,
      about: 'Long ears for long secrets. Comes with a letter in her own hand.',
    },
    {
      id: 'pepper-cat',
      name: 'Pepper the Cat',
      price: 34,
      sale: 27,
      stock: 6,
      about: 'Pretends not to like you. Sleeps on your side of the bed.',
    },
    {
      id: 'puddle-frog',
      name: 'Puddle the Frog',
      price: 30,
      stock: 0,
      about: 'Jumped out of stock again. The next ones are being stuffed right now.',
    },
  ],
  oakandwhistle: [
    {
      id: 'whistle-train',
      name: 'Whistle Train, Red',
      price: 48,
      stock: 12,
      about: 'Beech wheels and a real whistle, which we are sorry about.',
    },
    {
      id: 'berry-train',
      name: 'Whistle Train, Berry',
      price: 48,
      sale: 39,
      stock: 4,
      about: 'The same engine in the colour of blackberry jam.',
    },
    {
      id: 'rainbow-stacker',
      name: 'Rainbow Stacker',
      price: 26,
      stock: 30,
      about: 'Five rings and a ball. Small hands learn big, bigger, biggest.',
    },
    {
      id: 'tin-robot',
      name: 'Tin Robot Nine',
      price: 54,
      stock: 7,
      about: 'Wind him up and he walks to the edge of the table, then thinks about it.',
    },
  ],
  lowhum: [
    {
      id: 'cloud-headphones',
      name: 'Cloud Headphones',
      price: 129,
      sale: 99,
      by: 'Colour',
      stock: { Oat: 9, Slate: 4 },
      about: 'Soft pads, thirty hours, and a fold that fits a coat pocket.',
    },
    {
      id: 'midnight-headphones',
      name: 'Midnight Headphones',
      price: 149,
      stock: 5,
      about: 'Closed back and quiet enough for the last bus home.',
    },
    {
      id: 'lagoon-speaker',
      name: 'Lagoon Speaker',
      price: 89,
      stock: 14,
      partner: 'Tidewater Audio',
      about: 'Fills a kitchen, survives a beach.',
    },
    {
      id: 'coral-speaker',
      name: 'Coral Speaker',
      price: 89,
      stock: 1,
      about: 'One left in this colour. It plays the same songs, only warmer.',
    },
  ],
  shutterattic: [
    {
      id: 'attic-rangefinder',
      name: 'Attic Rangefinder',
      price: 240,
      stock: 1,
      freeShipping: true,
      about: 'Bright finder, true shutter, one small scratch that I will show you.',
    },
    {
      id: 'teal-rangefinder',
      name: 'Rangefinder in Teal',
      price: 225,
      stock: 2,
      about: 'New leather on an old friend. Comes with a loaded roll.',
    },
    {
      id: 'blush-rangefinder',
      name: 'Rangefinder in Blush',
      price: 225,
      sale: 199,
      stock: 1,
      about: 'For portraits, picnics and people who say they are not photogenic.',
    },
    {
      id: 'olive-rangefinder',
      name: 'Rangefinder in Olive',
      price: 215,
      stock: 0,
      about: 'Went to a student in Tulsa last week. Another one is on the bench.',
    },
  ],
  loomhouse: [
    {
      id: 'denim-jacket',
      name: 'Sunday Denim Jacket',
      price: 98,
      by: 'Size',
      stock: { XS: 2, S: 5, M: 7, L: 4, XL: 1 },
      about: 'Washed twice so that it fits like the one you borrowed. The collar is warm.',
    },
    {
      id: 'forest-jacket',
      name: 'Forest Chore Jacket',
      price: 104,
      sale: 84,
      by: 'Size',
      stock: { S: 3, M: 2, L: 0, XL: 2 },
      about: 'Four pockets, one of them for biscuits.',
    },
    {
      id: 'marigold-hoodie',
      name: 'Marigold Hoodie',
      price: 62,
      by: 'Colour / Size',
      stock: {
        'Marigold / S': 6,
        'Marigold / M': 8,
        'Marigold / L': 5,
        'Sea / S': 2,
        'Sea / M': 0,
        'Sea / L': 3,
      },
      about: 'Heavy cotton, brushed inside. It keeps its shape and your secrets.',
    },
    {
      id: 'summer-stripe-tee',
      name: 'Summer Stripe Tee',
      price: 29,
      by: 'Size',
      stock: { S: 12, M: 15, L: 9, XL: 6 },
      about: 'Printed by hand, so the waves never quite line up.',
    },
    {
      id: 'ember-beanie',
      name: 'Ember Beanie',
      price: 24,
      stock: 22,
      about: 'Ribbed wool with a pompom that takes itself seriously.',
    },
  ],
  northfold: [
    {
      id: 'trail-pack',
      name: 'Trail Pack 22',
      price: 118,
      stock: 10,
      about: 'Twenty-two litres and a pocket exactly where you look for it.',
    },
    {
      id: 'dusk-pack',
      name: 'Dusk Pack 18',
      price: 96,
      sale: 79,
      stock: 6,
      about: 'The smaller one, for the way to work that goes through the park.',
    },
    {
      id: 'hills-hoodie',
      name: 'Two Hills Hoodie',
      price: 68,
      by: 'Size',
      stock: { S: 4, M: 4, L: 4, XL: 2 },
      about: 'Fleece that dries on a branch in an hour.',
    },
    {
      id: 'harbor-beanie',
      name: 'Harbor Beanie',
      price: 26,
      stock: 15,
      about: 'Merino, so it does not itch. Even the label does not itch.',
    },
  ],
  fernstreet: [
    {
      id: 'blooming-cactus',
      name: 'Blooming Cactus in Blue',
      price: 22,
      stock: 8,
      about: 'Flowers twice a year if you forget it often enough.',
    },
    {
      id: 'split-leaf-monstera',
      name: 'Split-Leaf Monstera',
      price: 46,
      sale: 38,
      by: 'Pot',
      stock: { '6 inch': 7, '8 inch': 3 },
      about: 'Five leaves now, eight by summer. Likes bright corners and dry feet.',
    },
    {
      id: 'tall-snake-plant',
      name: 'Tall Snake Plant',
      price: 34,
      stock: 11,
      about: 'Forgives everything. A fine first plant.',
    },
    {
      id: 'string-of-pearls',
      name: 'String of Pearls',
      price: 19,
      stock: 1,
      about: 'Hang it high and water it like a cactus with feelings.',
    },
  ],
  dewpoint: [
    {
      id: 'morning-serum',
      name: 'Morning Serum',
      price: 36,
      stock: 40,
      about: 'Vitamin C, six ingredients, no perfume. Three drops are plenty.',
    },
    {
      id: 'midnight-serum',
      name: 'Midnight Serum',
      price: 42,
      stock: 25,
      about: 'For tired skin after ten. Start with every second night.',
    },
    {
      id: 'sage-cream',
      name: 'Sage Day Cream',
      price: 28,
      sale: 22,
      stock: 33,
      about: 'Light, calm, gone in a minute.',
    },
    {
      id: 'rose-cream',
      name: 'Rose Night Cream',
      price: 31,
      stock: 2,
      about: 'Richer, for winter and for heating that is always on.',
    },
  ],
  velvethour: [
    {
      id: 'three-reds',
      name: 'Three Reds, Set',
      price: 39,
      stock: 20,
      about: 'One for day, one for night, one for the speech.',
    },
    {
      id: 'soft-nudes',
      name: 'Soft Nudes, Set',
      price: 39,
      sale: 29,
      stock: 17,
      about: 'Your lips, after eight hours of sleep.',
    },
    {
      id: 'peony-perfume',
      name: 'Peony at Noon',
      price: 58,
      by: 'Size',
      stock: { '30 ml': 9, '50 ml': 4 },
      about: 'Peony, pear and clean laundry.',
    },
    {
      id: 'citrus-perfume',
      name: 'Citrus Balcony',
      price: 54,
      stock: 0,
      about: 'Bergamot and warm stone. Back in two weeks.',
    },
  ],
  paperlantern: [
    {
      id: 'night-train-novel',
      name: 'The Night Train to Orrin',
      price: 18,
      stock: 24,
      about: 'A novel with one carriage, nine passengers and no station for three days.',
    },
    {
      id: 'leaf-atlas',
      name: 'A Pocket Atlas of Leaves',
      price: 24,
      stock: 13,
      about: 'Drawn from life, pressed between good paper.',
    },
    {
      id: 'small-fish-tales',
      name: 'Small Fish Tales',
      price: 15,
      sale: 11,
      stock: 19,
      about: 'Twelve stories to read aloud, each exactly one bedtime long.',
    },
    {
      id: 'evening-poems',
      name: 'Evening Poems',
      price: 16,
      stock: 8,
      about: 'Short ones, for the minutes between tea and sleep.',
    },
  ],
  sunnysiderecords: [
    {
      id: 'sunset-record',
      name: 'Low Tide Orchestra: Sunset',
      price: 27,
      stock: 10,
      about: 'Eight slow songs with a trumpet that takes its time.',
    },
    {
      id: 'tidepool-record',
      name: 'Low Tide Orchestra: Tidepool',
      price: 27,
      stock: 7,
      about: 'The second record, a little brighter, recorded with the windows open.',
    },
    {
      id: 'meadow-record',
      name: 'The Hay Bales: Meadow',
      price: 25,
      sale: 19,
      stock: 5,
      about: 'Banjo, bees and one very good drummer.',
    },
    {
      id: 'midnight-record',
      name: 'Ada Moss Trio: Midnight',
      price: 31,
      stock: 1,
      about: 'First pressing with the misprinted label. One copy, played once.',
    },
  ],
  copperkettle: [
    {
      id: 'garden-tea',
      name: 'Garden Green Tea',
      price: 16,
      by: 'Size',
      stock: { '50 g': 30, '100 g': 18, '250 g': 4 },
      about: 'Picked in April, fresh as the word sounds. Eighty degrees, two minutes.',
    },
    {
      id: 'plum-tea',
      name: 'Plum Black Tea',
      price: 17,
      stock: 21,
      about: 'Malty, fruity, better with a rainy window.',
    },
    {
      id: 'dark-chocolate',
      name: 'Dark Chocolate, 72 %',
      price: 8,
      stock: 60,
      about: 'Snaps properly. Breaks into twelve, lasts for three.',
    },
    {
      id: 'hilltop-honey',
      name: 'Hilltop Honey',
      price: 14,
      sale: 11.5,
      stock: 16,
      about: 'From the hives behind the house. It sets in winter and forgives a warm spoon.',
    },
  ],
  littleorbit: [
    {
      id: 'lagoon-ring',
      name: 'Lagoon Ring',
      price: 96,
      by: 'Size',
      stock: { '5': 1, '6': 3, '7': 2, '8': 0 },
      about: 'A sea-green stone in a plain band. Resized once for free.',
    },
    {
      id: 'garnet-pendant',
      name: 'Garnet Pendant',
      price: 74,
      sale: 62,
      stock: 5,
      about: 'A drop of deep red on a fine chain, eighteen inches long.',
    },
    {
      id: 'pearl-strand',
      name: 'River Pearl Strand',
      price: 110,
      stock: 2,
      about: 'Twenty-five river pearls, none of them perfectly round, all of them lovely.',
    },
    {
      id: 'sunrise-earrings',
      name: 'Sunrise Earrings',
      price: 44,
      stock: 7,
      about: 'They swing, they shine, they weigh nothing.',
    },
  ],
  glowroom: [
    {
      id: 'amber-candle',
      name: 'Amber & Cedar Candle',
      price: 26,
      stock: 28,
      about: 'Smells like a cabin that somebody has just tidied.',
    },
    {
      id: 'fig-candle',
      name: 'Fig Leaf Candle',
      price: 26,
      stock: 19,
      about: 'Green, a little milky, like shade at noon.',
    },
    {
      id: 'lavender-candle',
      name: 'Lavender Hour Candle',
      price: 26,
      sale: 21,
      stock: 12,
      about: 'Burns for forty hours. You will be asleep for thirty of them.',
    },
    {
      id: 'reading-lamp',
      name: 'Reading Lamp, Moss',
      price: 92,
      stock: 3,
      freeShipping: true,
      about: 'A glazed foot and a linen shade. Warm bulb included.',
    },
  ],
  pocketarcade: [
    {
      id: 'grape-handheld',
      name: 'Pocket One, Grape',
      price: 69,
      stock: 6,
      about: 'Forty little games and a battery that outlives the train ride.',
    },
    {
      id: 'lemon-handheld',
      name: 'Pocket One, Lemon',
      price: 69,
      sale: 55,
      stock: 4,
      about: 'The loudest yellow we could get away with.',
    },
    {
      id: 'cherry-handheld',
      name: 'Pocket One, Cherry',
      price: 69,
      stock: 0,
      about: 'Sold out on air in nine minutes. More next month.',
    },
    {
      id: 'blue-robot',
      name: 'Desk Robot Pip',
      price: 58,
      stock: 9,
      about: 'Beeps when you have been sitting for an hour. Ignoring him hurts his feelings.',
    },
  ],
};

/** Units sold in a week: what people bought most stands first when a shop is sorted by it. */
const weeklySales = (seller: string, place: number) =>
  Math.round((sellers.find(({ id }) => id === seller)?.sold ?? 0) / (40 * (place + 2)));

/** Stars so far: what sells well is liked, with a few who wanted another colour. */
const ratingOf = (sold: number): Listing['rating'] =>
  sold > 2 ? { details: { 5: sold, 4: Math.round(sold / 4), 3: Math.round(sold / 20) } } : undefined;

/** One box fits all: it holds what the shipping fee is made of. */
const parcel: Pick<Listing, 'dims' | 'weight'> = {
  dims: { width: 10, height: 8, depth: 6, unit: 'in' },
  weight: { type: 'singleUnit', value: 1.5, unit: 'lb' },
};

const variantsOf = ({ id, price, prices, sale, stock, by = '' }: Product) => {
  if (typeof stock === 'number') return undefined;
  const kinds = by.split(' / ');
  return Object.entries(stock).map(([name, quantity]) => {
    const values = name.split(' / ');
    return {
      id: `${id}-${name.toLowerCase().replace(/[^a-z0-9]+/g, '-')}`,
      name,
      price: prices?.[name] ?? price,
      discountPrice: sale,
      quantity,
      ...parcel,
      skuAttributes: Object.fromEntries(kinds.map((kind, i) => [kind.toLowerCase(), values[i] ?? ''])),
    };
  });
};

/** The listing document of a product, the same in the inventory, on the storefront and in a show. */
/** What searches find a listing by, besides its own fields. */
interface SearchFields {
  categoryIds: string[];
  soldQuantityLast7Days: number;
}

export const listingOf = (
  { at, media }: Seeding,
  seller: string,
  product: Product,
): Stored<Listing> & SearchFields => {
  const { id, name, about, price, sale, stock, by, freeShipping, partner } = product;
  const place = products[seller]?.indexOf(product) ?? 0;
  const variants = variantsOf(product);
  const { categories = [], tags } = sellers.find((one) => one.id === seller) ?? {};
  return {
    name,
    description: stories[id] ?? about,
    defaultImage: media(`products/${id}.webp`),
    // In somebody's hands, and on the shelf where it comes from.
    extraImages: [media(`products/${id}-in-hands.webp`), media(`stores/${seller}.webp`)],
    // Variants carry the price themselves; -1 says so.
    price: variants ? -1 : price,
    discountPrice: variants ? undefined : sale,
    quantity: typeof stock === 'number' ? stock : undefined,
    ...(variants ? {} : parcel),
    variants,
    skuAttributes: by
      ? Object.fromEntries(by.split(' / ').map((kind) => [kind.toLowerCase(), kind]))
      : undefined,
    shippingFee: freeShipping ? 0 : undefined,
    dropshipDetails: partner
      ? { supplierId: partner.toLowerCase().replaceAll(' ', '-'), supplierName: partner, isDropship: true }
      : undefined,
    rating: ratingOf(weeklySales(seller, place)),
    sku: id.toUpperCase(),
    sellerId: seller,
    status: 'active',
    tags,
    categoryIds: categories.slice(0, 1),
    soldQuantityLast7Days: weeklySales(seller, place),
    createdAt: at(-(place + 1) * 31 * HOUR),
    updatedAt: at(-(place + 1) * 31 * HOUR),
  };
};

export const seedListings = (seeding: Seeding) => {
  for (const [seller, goods] of Object.entries(products))
    for (const product of goods) {
      const listing = listingOf(seeding, seller, product);
      seeding.documents.set(`stores/${seller}/listings/${product.id}`, { ...listing });
      seeding.documents.set(`stores/${seller}/publicListings/${product.id}`, { ...listing });
    }
};
