import type { BrandPartner } from '@backend/handlers/orders/ordersParcels';
import type { Listing } from '@/domain/listing/Listing';
import { forTheHome } from './products/forTheHome';
import type { Product } from './products/Product';
import { toEnjoy } from './products/toEnjoy';
import { toPlayWith } from './products/toPlayWith';
import { toWear } from './products/toWear';
import { DAY, HOUR, type Seeding, type Stored } from './seeding';
import { sellers } from './sellers';
import { stories } from './stories';

export const products: Record<string, Product[]> = { ...forTheHome, ...toWear, ...toPlayWith, ...toEnjoy };

/** Units sold in a week, by which a shop can be sorted. */
const weeklySales = (seller: string, place: number) =>
  Math.round((sellers.find(({ id }) => id === seller)?.sold ?? 0) / (40 * (place + 2)));

/** The number of ratings by stars: many for products that sell well, and most of them good. */
const ratingOf = (sold: number): Listing['rating'] =>
  sold > 2 ? { details: { 5: sold, 4: Math.round(sold / 4), 3: Math.round(sold / 20) } } : undefined;

/** How long ago a product was added, in ms. Each store adds one every nine days, but not all on the same day. */
const ageOf = (seller: string, place: number) =>
  7 * HOUR + sellers.findIndex(({ id }) => id === seller) * 29 * HOUR + place * 9 * DAY;

/** The size and weight of the package, the same for all products. */
const parcel: Pick<Listing, 'dims' | 'weight'> = {
  dims: { width: 10, height: 8, depth: 6, unit: 'in' },
  weight: { type: 'singleUnit', value: 1.5, unit: 'lb' },
};

const supplierIdOf = (partner: string) => partner.toLowerCase().replaceAll(' ', '-');
/** One speaker costs less than the threshold; with a second one the order ships free. */
const partnerTerms: BrandPartner = { freeShippingThreshold: 150, openBoxHours: 24 };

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

/** Fields that are only needed for searching and sorting. */
interface SearchFields {
  categoryIds: string[];
  soldQuantityLast7Days: number;
}

/** The listing document of a product, the same in the inventory, on the storefront and in a show. */
export const listingOf = (
  { at, media }: Seeding,
  seller: string,
  product: Product,
): Stored<Listing> & SearchFields => {
  const { id, name, about, price, sale, stock, by, freeShipping, partner, category } = product;
  const place = products[seller]?.indexOf(product) ?? 0;
  const variants = variantsOf(product);
  const createdAt = at(-ageOf(seller, place));
  const { categories = [], tags } = sellers.find((one) => one.id === seller) ?? {};
  return {
    name,
    description: stories[id] ?? about,
    defaultImage: media(`products/${id}.webp`),
    // The product in somebody's hands, and the shelf that it comes from.
    extraImages: [media(`products/${id}-in-hands.webp`), media(`stores/${seller}.webp`)],
    // -1 means that the variants have the prices.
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
      ? { supplierId: supplierIdOf(partner), supplierName: partner, isDropship: true }
      : undefined,
    rating: ratingOf(weeklySales(seller, place)),
    sku: id.toUpperCase(),
    sellerId: seller,
    status: 'active',
    tags,
    categoryIds: category ? [category] : categories.slice(0, 1),
    soldQuantityLast7Days: weeklySales(seller, place),
    createdAt,
    updatedAt: createdAt,
  };
};

export const seedListings = (seeding: Seeding) => {
  for (const [seller, goods] of Object.entries(products))
    for (const product of goods) {
      const listing = listingOf(seeding, seller, product);
      seeding.documents.set(`stores/${seller}/listings/${product.id}`, { ...listing });
      seeding.documents.set(`stores/${seller}/publicListings/${product.id}`, { ...listing });
      if (product.partner)
        seeding.documents.set(`brandPartners/${supplierIdOf(product.partner)}`, { ...partnerTerms });
    }
};
