import type { Listing } from '@/domain/listing/Listing';
import { ProductStrip, type ProductStripStyles } from '@/flows/videos/overlay/products/ProductStrip';

/** The strip that buyers will see on the clip, only to look at. */
export const PreviewProducts = ({
  products = [],
  ...styles
}: ProductStripStyles & { products?: Listing[] }) => <ProductStrip {...styles} listings={products} />;
