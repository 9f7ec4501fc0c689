import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import {
  computeGridLayoutItemSize,
  type LayoutInsets,
  layoutInsetsNormalized,
} from '@/components/layout/gridLayout';
import type { Rpx } from '@/components/layout/ResponsiveContextProvider';
import { useAdaptiveContainerWidth } from '@/components/layout/useAdaptiveContainerWidth';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { type AnyVideoCardProps, hasInformationArea } from './AnyVideoCard';
import {
  kAnyVideoCardDefaultBottomContainerMarginTop,
  kAnyVideoDefaultProfileAvatarSize,
  kAnyVideoDefaultProfileTitleLineHeight,
  kAnyVideoDefaultProfileTitleNumberOfLines,
  kAnyVideoTitleDefaultLineHeight,
  kAnyVideoTitleDefaultNumberOfLines,
} from './anyVideoCardMetrics';

type CardLook = Pick<
  AnyVideoCardProps,
  'elements' | 'profilePlacement' | 'profileProps' | 'titleProps' | 'bottomContainerStyle'
>;

export interface AnyVideoListLayoutMetrics {
  /** The full available width by default. */
  containerWidth?: number;
  maxColumns?: number;
  padding: LayoutInsets;
  trim?: boolean;
  cell: {
    /** The desired width of a column, from which the number of columns is calculated. */
    baseWidth?: number;
    margin: LayoutInsets;
    /** The cover's width divided by its height. */
    aspectRatio: number;
    cardProps?: CardLook;
  };
}

const MOST_COLUMNS = 4;
const COLUMN_WIDTH = 124;

const numberIn = (style: StyleProp<ViewStyle | TextStyle>, ...fields: (keyof TextStyle)[]) => {
  const flat: TextStyle = StyleSheet.flatten(style) ?? {};
  return fields.map((field) => flat[field]).find((value) => typeof value === 'number');
};

/** The height of the profile and title below the cover. */
const informationHeight = (card: CardLook, rpx: Rpx) => {
  if (!hasInformationArea(card)) return 0;
  const { elements, bottomContainerStyle, profileProps = {}, titleProps = {} } = card;
  const gap =
    numberIn(bottomContainerStyle, 'marginTop', 'marginVertical') ??
    rpx(kAnyVideoCardDefaultBottomContainerMarginTop);
  const fixed = numberIn(bottomContainerStyle, 'height');
  if (fixed !== undefined) return gap + fixed;

  const avatar = numberIn(profileProps.avatarStyle, 'height') ?? rpx(kAnyVideoDefaultProfileAvatarSize);
  const name =
    numberIn(profileProps.containerStyle, 'height') ??
    (profileProps.numberOfLines ?? kAnyVideoDefaultProfileTitleNumberOfLines) *
      (numberIn(profileProps.nameTextStyle, 'lineHeight') ?? rpx(kAnyVideoDefaultProfileTitleLineHeight));
  const title =
    numberIn(titleProps.containerStyle, 'height') ??
    (titleProps.numberOfLines ?? kAnyVideoTitleDefaultNumberOfLines) *
      (numberIn(titleProps.textStyle, 'lineHeight') ?? rpx(kAnyVideoTitleDefaultLineHeight));
  const titleGap = numberIn(titleProps.containerStyle, 'marginTop', 'marginVertical') ?? 0;
  return gap + Math.max(name, avatar) + (elements?.includes('title') ? title + titleGap : 0);
};

interface ListShape {
  layoutMetrics: AnyVideoListLayoutMetrics;
  numColumns?: number;
  horizontal?: boolean;
}

export const anyVideoListMetrics = (
  { layoutMetrics, numColumns, horizontal }: ListShape,
  availableWidth: number,
  rpx: Rpx,
) => {
  const { containerWidth = availableWidth, maxColumns = MOST_COLUMNS, padding, trim, cell } = layoutMetrics;
  const { baseWidth = COLUMN_WIDTH, aspectRatio, cardProps = {} } = cell;
  const columns = numColumns ?? Math.min(maxColumns, Math.round(containerWidth / baseWidth));
  const cellMargin = layoutInsetsNormalized(cell.margin);
  const gridPadding = layoutInsetsNormalized(padding);
  const [cellContentWidth, cellContentHeight] = computeGridLayoutItemSize({
    gridWidth: containerWidth,
    numberOfColumns: columns,
    gridPadding,
    cellMargin,
    aspectRatio,
    trim,
  });
  return {
    containerWidth,
    gridPadding,
    cellMargin,
    numberOfColumns: horizontal ? undefined : columns,
    cellContentWidth,
    cellContentHeight,
    cellWidth: cellContentWidth + cellMargin.left + cellMargin.right,
    cellHeight: cellContentHeight + cellMargin.top + cellMargin.bottom + informationHeight(cardProps, rpx),
  };
};

/** The number of columns in a list of videos, and the sizes and margins of its cards. */
export const useAnyVideoListMetrics = (shape: ListShape) => {
  const { rpx } = useResponsiveContext();
  return anyVideoListMetrics(shape, useAdaptiveContainerWidth(), rpx);
};
