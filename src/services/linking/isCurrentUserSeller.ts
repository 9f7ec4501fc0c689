let isCurrentUserSeller = false;

/** Whether the home page's own tab shows a storefront, and so is written as one. */
export const getIsCurrentUserSeller = () => isCurrentUserSeller;
export const setIsCurrentUserSeller = (isSeller: boolean) => {
  isCurrentUserSeller = isSeller;
};
