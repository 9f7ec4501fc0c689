import type { Seeding } from './seeding';

type ResourceType = 'STORE' | 'USER' | 'LIVE_STREAM' | 'UPCOMING_SHOW';
const OWNER_FIELD = {
  STORE: 'storeId',
  USER: 'userId',
  LIVE_STREAM: 'liveStreamId',
  UPCOMING_SHOW: 'upcomingShowId',
} as const;

/** The id, which is also used in URLs, the title, and the product on the category's picture. */
const categories: [id: string, title: string, product: string][] = [
  ['home', 'Home & Ceramics', 'speckled-mug'],
  ['sneakers', 'Sneakers', 'daybreak-runner'],
  ['fashion', 'Fashion', 'denim-jacket'],
  ['jewelry', 'Watches & Jewelry', 'meridian-gold'],
  ['cards', 'Trading Cards', 'lantern-fox'],
  ['bags', 'Bags', 'saddle-satchel'],
  ['beauty', 'Beauty', 'three-reds'],
  ['toys', 'Toys & Plush', 'barnaby-bear'],
  ['tech', 'Audio & Gadgets', 'cloud-headphones'],
  ['plants', 'Plants', 'split-leaf-monstera'],
  ['books', 'Books & Records', 'night-train-novel'],
  ['pantry', 'Tea & Sweets', 'hilltop-honey'],
];

/** The bar of the discovery page: each entry gathers some categories. */
const discoveryRows: [id: string, title: string, urlCode: string, categoryIds: string[]][] = [
  ['row-style', 'Style', 'style', ['sneakers', 'fashion', 'bags', 'jewelry']],
  ['row-home', 'Home & Garden', 'home-garden', ['home', 'plants']],
  ['row-collect', 'Collectibles', 'collectibles', ['cards', 'toys', 'books']],
  ['row-beauty', 'Beauty', 'beauty', ['beauty', 'jewelry']],
  ['row-tech', 'Tech', 'tech', ['tech']],
  ['row-treats', 'Treats', 'treats', ['pantry']],
];

export const seedCategories = ({ documents, media }: Seeding) => {
  categories.forEach(([id, title, product], sort) => {
    const imageUrl = media(`products/${product}.webp`);
    documents.set(`categories/${id}`, { title, name: title, slug: id, imageUrl, enabled: true, sort });
  });
  discoveryRows.forEach(([id, title, urlCode, categoryIds], sort) => {
    documents.set(`categoryDiscoveryRows/${id}`, { title, urlCode, categoryIds, enabled: true, sort });
  });
};

/** Ties a store, a user or a show to its categories, the most fitting one first. */
export const categorize = (
  { documents, at }: Seeding,
  resourceType: ResourceType,
  owner: string,
  categoryIds: string[],
) => {
  categoryIds.forEach((categoryId, place) => {
    documents.set(`categorizedResources/${owner}-${categoryId}`, {
      resourceType,
      [OWNER_FIELD[resourceType]]: owner,
      categoryId,
      category: { id: categoryId, ...documents.get(`categories/${categoryId}`) },
      sequenceNo: place + 1,
      sort: place + 1,
      createdAt: at(0),
    });
  });
};
