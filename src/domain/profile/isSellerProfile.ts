export { isSeller as isSellerProfile } from './isSeller';
