import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { resizeToListingThumbnail } from '@/components/images/imageSizes';
import { KesImage } from '@/components/images/KesImage';
import type { Listing } from '@/domain/listing/Listing';
import { ListingThumbnailContentContainer } from './ListingThumbnailContentContainer';

interface ListingThumbnailImageProps {
  listing: Pick<Listing, 'defaultImage'>;
  size: number;
  overlay?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const ListingThumbnailImage = ({
  listing: { defaultImage },
  size,
  overlay,
  style,
  children,
}: ListingThumbnailImageProps) => (
  <ListingThumbnailContentContainer size={size} style={style}>
    <KesImage
      uri={defaultImage}
      resizeTo={resizeToListingThumbnail(defaultImage)}
      decodeAsync
      decodeWidth={16}
      decodeHeight={16}
      style={StyleSheet.absoluteFill}
    />
    {overlay}
    {children}
  </ListingThumbnailContentContainer>
);
