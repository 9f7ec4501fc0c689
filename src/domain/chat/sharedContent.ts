import type { Listing } from '@/domain/listing/Listing';
import type { Order } from '@/domain/order/Order';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import type { OrderContent, ProductContent } from './ChatMessage';

/** The data for the card of a shared order, copied when it is shared. */
export const orderContentOf = (order: Order & { buyerName?: string }, sharerId: string): OrderContent => ({
  orderId: order.id,
  orderNumber: order.orderNumber,
  imageUrl: order.listingSnapshot?.defaultImage,
  orderTitle: order.listingSnapshot?.name,
  price: order.totalPriceIncludeSlaveOrders,
  quantity: order.totalQuantitiesIncludeSlaveOrders,
  sellerId: order.sellerId,
  sellerName: order.seller ? screenNameOrNicknameWithInitial(order.seller) : '',
  buyerId: order.buyerId,
  buyerName: order.buyerName,
  orderDate: order.createdAt?.toDate().toISOString(),
  from: order.sellerId === sharerId ? 'seller' : 'buyer',
});

export const productContentOf = (listing: Listing, storeId: string, storeName = ''): ProductContent => ({
  id: listing.id,
  imageUrl: listing.defaultImage,
  name: listing.name,
  price: listing.price,
  discountPrice: listing.discountPrice,
  quantity: listing.quantity,
  storeId,
  storeName,
  variants: listing.variants?.filter(({ hidden }) => !hidden),
});
