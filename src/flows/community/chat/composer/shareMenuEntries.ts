export type ShareEntryType =
  | 'share-photo'
  | 'share-video'
  | 'share-store-fav'
  | 'share-order-sold'
  | 'share-order-purchased'
  | 'share-collection';

type Entry = [type: ShareEntryType, title: string];

const media: Entry[] = [
  ['share-photo', 'Share a Photo'],
  ['share-video', 'Share a Video'],
];
const storefront: Entry = ['share-store-fav', 'Share Storefront'];

/** Only a seller who has also bought from the other user can share both sold and purchased orders. */
export const shareMenuEntries = ({
  isSeller,
  hasBought,
}: {
  isSeller: boolean;
  hasBought: boolean;
}): Entry[] => {
  if (!isSeller)
    return [
      ...media,
      ['share-order-purchased', 'Share Order'],
      ['share-collection', 'Share From Collection'],
    ];
  if (!hasBought) return [...media, ['share-order-sold', 'Share Order'], storefront];
  return [
    ...media,
    ['share-order-sold', 'Share Order Sold'],
    ['share-order-purchased', 'Share Order Purchased'],
    storefront,
  ];
};
