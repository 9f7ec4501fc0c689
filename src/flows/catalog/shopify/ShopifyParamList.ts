export type ShopifyParamList = {
  _integrationPage: undefined;
  _shopifyConnect: undefined;
};
