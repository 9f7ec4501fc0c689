import type { Listing } from '@/domain/listing/Listing';
import { ProductStrip, type ProductStripStyles } from '@/flows/videos/overlay/products/ProductStrip';

/** The strip of products as buyers will see it on the clip, but without any action. */
export const PreviewProducts = ({
  products = [],
  ...styles
}: ProductStripStyles & { products?: Listing[] }) => <ProductStrip {...styles} listings={products} />;
