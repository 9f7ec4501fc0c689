import { memo, type ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { Listing } from '@/domain/listing/Listing';
import { ListingName } from './ListingName';
import { type ListingBadges, ListingThumbnailContent } from './ListingThumbnailContent';
import { SelectedIcon } from './SelectedIcon';
import { useProductNameHeight } from './useProductNameHeight';

export interface ListingThumbnailProps extends ListingBadges {
  listing: Listing;
  /** Side of the picture and width of the tile. */
  size: number;
  mode?: 'normal' | 'selected';
  /** Makes the tile a radio button or a checkbox, which is checked if `mode` is "selected". */
  choice?: 'radio' | 'checkbox';
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** For the picture's frame. */
  contentStyle?: StyleProp<ViewStyle>;
  selectedOverlayStyle?: StyleProp<ViewStyle>;
  selectedIconColor?: string;
  nameContainerStyle?: StyleProp<ViewStyle>;
  nameStyle?: StyleProp<TextStyle>;
  /** Renders content after the name. */
  extraButton?: () => ReactNode;
}

/** A product in a grid or row, with its name below. */
export const ListingThumbnail = memo(
  ({
    listing,
    size,
    mode = 'normal',
    choice,
    onPress,
    style,
    contentStyle,
    selectedOverlayStyle,
    selectedIconColor,
    nameContainerStyle,
    nameStyle,
    extraButton,
    ...badges
  }: ListingThumbnailProps) => {
    const { rpx } = useResponsiveContext();
    const height = size + useProductNameHeight();
    const isSelected = mode === 'selected';
    return (
      <TouchableOpacity
        {...(choice && { accessibilityRole: choice, 'aria-checked': isSelected, 'aria-label': listing.name })}
        onPress={onPress}
        disabled={!onPress}
        style={style}
      >
        <View style={[styles.tile, { width: size, height }]}>
          <ListingThumbnailContent
            {...badges}
            listing={listing}
            size={size}
            hasQuantity={!isSelected}
            style={contentStyle}
            overlay={isSelected && <View style={[styles.darkening, selectedOverlayStyle]} />}
          />
          <View style={[styles.nameRow, nameContainerStyle]}>
            <ListingName style={[styles.name, nameStyle]}>{listing.name}</ListingName>
            {extraButton?.()}
          </View>
          {isSelected && (
            <SelectedIcon
              size={rpx(24)}
              fill={selectedIconColor}
              style={[styles.check, { top: rpx(10), right: rpx(10) }]}
            />
          )}
        </View>
      </TouchableOpacity>
    );
  },
);

const styles = StyleSheet.create({
  tile: { alignItems: 'center' },
  darkening: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  nameRow: { flexDirection: 'row', alignSelf: 'stretch' },
  name: { flex: 1 },
  check: { position: 'absolute' },
});
