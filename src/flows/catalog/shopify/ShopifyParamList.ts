/** The pages of `ShopifyScreens` by name. */
export type ShopifyParamList = {
  _integrationPage: undefined;
  _shopifyConnect: undefined;
};
