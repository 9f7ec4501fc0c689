import { LinkText } from '@/components/buttons/LinkText';
import { config } from '@/services/environment';

export const SellerSupportLink = () => (
  <LinkText href={`mailto:${config.sellerSupportEmail}`}>{config.sellerSupportEmail}</LinkText>
);
