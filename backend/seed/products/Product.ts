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
  /** Where it is not the first of its store's. */
  category?: string;
  about: string;
}
