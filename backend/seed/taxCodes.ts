import type { Seeding } from './seeding';

/** The codes that sellers look up most: what each stands for, and what it covers. */
const taxCodes: Record<string, [description: string, extraDescription?: string]> = {
  P0000000: ['tangible personal property', 'For goods that no other code describes better.'],
  PC030500: ['clothing and related products, for everyday wear', 'Shirts, trousers, dresses, knitwear.'],
  PC030100: ['clothing accessories', 'Bags, belts, jewelry, watches and the like.'],
  PC040100: ['clothing and related products, footwear', 'Shoes and boots for general use.'],
  PH050100: ['home furnishings', 'Tableware, lamps, textiles and decoration.'],
  PH050600: ['candles'],
  PF050001: ['food and food ingredients for home consumption'],
  PF050300: ['chocolate and candy'],
  PB100000: ['printed books'],
  PT020000: ['toys and games'],
  PE050200: ['consumer electronics'],
  PG010000: ['plants, seeds and garden supplies'],
};

export const seedTaxCodes = ({ documents }: Seeding) => {
  for (const [taxCode, [description, extraDescription]] of Object.entries(taxCodes))
    documents.set(`taxCodes/${taxCode}`, { taxCode, description, extraDescription });
};
