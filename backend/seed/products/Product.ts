export interface Product {
  id: string;
  name: string;
  price: number;
  /** The price while it is on sale. */
  sale?: number;
  /** The stock of the product, or of each variant by name. A variant with two attributes is named like "Sand / M". */
  stock: number | Record<string, number>;
  /** The attributes in which the variants differ, like "Colour / Size". */
  by?: string;
  /** The prices of the variants that don't cost `price`. */
  prices?: Record<string, number>;
  /** The brand that makes the product and sends it for the seller. */
  partner?: string;
  freeShipping?: boolean;
  /** Missing if it is the first one of the store's categories. */
  category?: string;
  about: string;
}
