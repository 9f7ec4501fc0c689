export { totalQuantity as quantityInListing } from '@/domain/listing/listingStock';
