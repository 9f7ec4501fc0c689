const LOW_STOCK = 3;

export const isQuantityBadgeNeeded = (count: number | undefined): count is number =>
  count !== undefined && count > 0 && count <= LOW_STOCK;
