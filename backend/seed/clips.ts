/*
 * Writes one document per clip, then puts copies of the first clip under the ids of two outside
 * shops. Each document embeds the seller's profile and the listings of its products as they are at
 * that moment, so stores and listings have to be seeded earlier. The copies are made from the
 * stored document and not from the table, which is why they come after the loop.
 */
import { ClipFileType } from '@/domain/anyVideo/AnyVideo';
import type { Fields } from '@/wire/values';
import { HOUR, type Seeding } from './seeding';

interface Clip {
  /** Also the name of its video and its picture. */
  id: string;
  /**
   * A user id that is also the id of the store in which the products are looked up.
   */
  seller: string;
  title: string;
  about: string;
  /**
   * Listing ids from the seller's own store. A product of another store would not be found,
   * because the path is built from the seller.
   */
  products: string[];
  /**
   * Counted back from the seeding time. The table's order has no effect on the stored time, so
   * keep the two in step.
   */
  hoursAgo: number;
}

/** What sellers film between their shows, the newest first. */
const clips: Clip[] = [
  {
    id: 'glaze-in-the-sun',
    seller: 'mossandclay',
    title: 'Harbor Blue in the morning sun',
    about: 'Same glaze, same kiln, and still no two of them agree on where the line should run.',
    products: ['speckled-mug'],
    hoursAgo: 3,
  },
  {
    id: 'lace-them-loose',
    seller: 'courtsidekicks',
    title: 'Lace them loose, thank me later',
    about: 'Leave out the last hole. Your ankle wanted to tell you this for years.',
    products: ['mint-condition', 'skyline-high'],
    hoursAgo: 7,
  },
  {
    id: 'ember-up-close',
    seller: 'cardharbor',
    title: 'The Ember Drake, up close',
    about: 'Watch the corner when the light comes over.',
    products: ['ember-drake', 'tides-booster'],
    hoursAgo: 11,
  },
  {
    id: 'pepper-moves-in',
    seller: 'cuddlepost',
    title: 'Pepper meets the others',
    about: 'The frog was shy for about four seconds.',
    products: ['pepper-cat', 'puddle-frog', 'clover-bunny'],
    hoursAgo: 20,
  },
  {
    id: 'what-fits-inside',
    seller: 'juniperandhide',
    title: 'What fits into the Market Tote?',
    about: 'One melon, two books, a scarf and the bread we forgot to film.',
    products: ['market-tote'],
    hoursAgo: 26,
  },
  {
    id: 'one-outfit-three-days',
    seller: 'loomhouse',
    title: 'Three days, one laundry basket',
    about: 'Monday, Tuesday and the day after.',
    products: ['denim-jacket', 'marigold-hoodie', 'summer-stripe-tee'],
    hoursAgo: 31,
  },
  {
    id: 'new-leaf',
    seller: 'fernstreet',
    title: 'She opened a new leaf',
    about: 'Eleven days in one film. Bright room, water on Sundays, compliments daily.',
    products: ['split-leaf-monstera'],
    hoursAgo: 44,
  },
  {
    id: 'on-time-for-once',
    seller: 'secondminute',
    title: 'On time, for once',
    about: 'Regulated to four seconds a day. You will have to find another excuse.',
    products: ['meridian-gold'],
    hoursAgo: 52,
  },
  {
    id: 'side-b',
    seller: 'sunnysiderecords',
    title: 'Always start with side B',
    about: 'The song that nobody skips is the second one.',
    products: ['tidepool-record'],
    hoursAgo: 70,
  },
  {
    id: 'reds-for-monday',
    seller: 'velvethour',
    title: 'Three reds for a Monday',
    about: 'One for the meeting, one for the lunch, one for the way home.',
    products: ['three-reds', 'soft-nudes', 'citrus-perfume'],
    hoursAgo: 94,
  },
];

/** The clips service stores a file's path separately from the URL of the server. */
const clipMedia = ({ media }: Seeding, name: string) => {
  // Needs an absolute URL, since the URL constructor throws on a relative one. The hash is kept
  // with the path, so joining cdnUrl and path gives the media URL again as long as it has no
  // query.
  const { origin, pathname, hash } = new URL(media(name));
  return { cdnUrl: origin, path: pathname + hash };
};

/**
 * Copies a clip into two external web shops. The copies can only be opened by URL:
 * "/shopifyClips/shopify_mossandclay/in-a-shopify-shop" and "/zqClips/zq_mossandclay/in-a-partner-shop".
 */
const seedOutsideClips = ({ documents }: Seeding, { id, seller, products }: Clip) => {
  // The cast relies on the clip having been written already.
  const clip = documents.get(`clips/${id}`) as { metaData: Fields };
  // Takes isPrivate out, so the copies have no such field at all, rather than one set to false.
  const { isPrivate, ...shown } = clip.metaData;
  // Later spreads win: the shop's own metaData replaces the embedded listings with bare product
  // ids. The top-level sellerId becomes the prefixed one, such as "shopify_mossandclay", while the
  // sellerId inside metaData stays that of the original seller.
  const copy = (copyId: string, sellerId: string, fileType: ClipFileType, metaData: Fields) =>
    documents.set(`clips/${copyId}`, {
      ...clip,
      sellerId,
      fileType,
      metaData: { ...shown, id: copyId, ...metaData },
    });
  // The two shops name the product id differently, shopifyProductId here and productId in the
  // partner shop, so the lists are not interchangeable.
  copy('in-a-shopify-shop', `shopify_${seller}`, ClipFileType.ShopifyClips, {
    shopifyDomain: `${seller}.shopify.example`,
    products: products.map((shopifyProductId) => ({ shopifyProductId })),
  });
  copy('in-a-partner-shop', `zq_${seller}`, ClipFileType.zqClips, {
    products: products.map((productId) => ({ productId })),
  });
};

export const seedClips = (seeding: Seeding) => {
  const { documents, at, profile } = seeding;
  for (const { id, seller, title, about, products, hoursAgo } of clips) {
    const video = clipMedia(seeding, `clips/${id}.mp4`);
    // One ISO string serves both the document and its metaData, so the two times cannot differ.
    // For hoursAgo 3 it is three hours before the seeding time.
    const createdAt = at(-hoursAgo * HOUR)
      .toDate()
      .toISOString();
    // The server's origin is stored once at the top, and the video and picture inside metaData
    // hold just their paths.
    documents.set(`clips/${id}`, {
      sellerId: seller,
      fileType: 'clips',
      cdnUrl: video.cdnUrl,
      createdAt,
      metaData: {
        id,
        sellerId: seller,
        profile: profile(seller),
        videoTitle: title,
        videoDescription: about,
        products: products.map((product) => ({
          ...documents.get(`stores/${seller}/publicListings/${product}`),
          id: product,
        })),
        createdAt,
        status: 'processed',
        isPrivate: false,
        available: true,
        videoURL: video.path,
        processedURL: video.path,
        thumbnailURL: clipMedia(seeding, `clips/${id}.webp`).path,
      },
    });
  }
  // One clip is enough, and more would not work as they stand: the ids of the copies are fixed, so
  // each further clip would overwrite the copies of the one before.
  for (const clip of clips.slice(0, 1)) seedOutsideClips(seeding, clip);
};
