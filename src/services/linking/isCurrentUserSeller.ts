let isCurrentUserSeller = false;

/** Whether the home page's `user` tab shows a storefront, and has "/storefront" as its URL. */
export const getIsCurrentUserSeller = () => isCurrentUserSeller;
export const setIsCurrentUserSeller = (isSeller: boolean) => {
  isCurrentUserSeller = isSeller;
};
