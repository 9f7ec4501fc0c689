import { HOUR, type Seeding } from './seeding';

interface Product {
  id: string;
  seller: string;
  name: string;
  price: number;
  sale?: number;
  stock: number;
  about: string;
}

export const products: Product[] = [
  {
    id: 'speckled-mug',
    seller: 'mossandclay',
    name: 'Speckled Breakfast Mug',
    price: 28,
    stock: 14,
    about: 'Holds a generous coffee and sits warm in two hands. Safe in the dishwasher.',
  },
  {
    id: 'moon-vase',
    seller: 'mossandclay',
    name: 'Moon Vase',
    price: 64,
    sale: 52,
    stock: 3,
    about: 'A round vase with a narrow neck, made for a single branch.',
  },
  {
    id: 'skyline-high',
    seller: 'courtsidekicks',
    name: 'Skyline High Top',
    price: 119,
    sale: 95,
    stock: 9,
    about: 'A padded high top with a gum sole. Runs true to size.',
  },
  {
    id: 'daybreak-runner',
    seller: 'courtsidekicks',
    name: 'Daybreak Runner',
    price: 88,
    stock: 20,
    about: 'Light, soft and quick to dry: the pair for every day.',
  },
  {
    id: 'tidal-pack',
    seller: 'cardharbor',
    name: 'Tides of Ember Booster Pack',
    price: 6.5,
    stock: 120,
    about: 'Ten cards, one of them always rare.',
  },
  {
    id: 'ember-drake',
    seller: 'cardharbor',
    name: 'Ember Drake, Foil',
    price: 45,
    stock: 1,
    about: 'Straight from the pack into a sleeve.',
  },
];

export const listingOf = ({ at }: Seeding, product: Product) => {
  const age = products.indexOf(product) + 1;
  return {
    name: product.name,
    description: product.about,
    price: product.price,
    discountPrice: product.sale,
    quantity: product.stock,
    status: 'active',
    createdAt: at(-age * HOUR),
    updatedAt: at(-age * HOUR),
  };
};

export const seedListings = (seeding: Seeding) => {
  for (const product of products) {
    const listing = listingOf(seeding, product);
    seeding.documents.set(`stores/${product.seller}/listings/${product.id}`, listing);
    seeding.documents.set(`stores/${product.seller}/publicListings/${product.id}`, listing);
  }
};
