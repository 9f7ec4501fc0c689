import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { ChevronIcon as ArrowIcon } from '@/components/icons/lineIcons';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { BottomSpacer } from '@/components/lists/BottomSpacer';
import { Colors } from '@/components/look/Colors';
import type { TypographyProps } from '@/components/look/TextRun';
import { Typography } from '@/components/look/Typography';
import { PanelScrollView } from '@/components/sheets/PanelScrollView';

/** In design units. */
export const horizontalPadding = 20;
export const verticalPadding = 10;
export const listItemSpacing = 8;

const BACKGROUND = '#F3F3F4';

/** A card inside a white row. */
export const kCardStyle: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  borderRadius: 8,
  backgroundColor: Colors.White,
  boxShadow: '0px 1px 6px rgba(0, 0, 0, 0.12)',
};

export interface BoxProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const useRowPadding = (vertical = verticalPadding) => {
  const { rpx } = useResponsiveContext();
  return { paddingHorizontal: rpx(horizontalPadding), paddingVertical: rpx(vertical) };
};

/** A grey page on which white rows stand. It ends with room for a button that floats over it. */
export const ListViewContainer = ({ style, children }: BoxProps) => (
  <PanelScrollView style={[styles.page, style]}>
    {children}
    <BottomSpacer size={useResponsiveContext().rpx(80)} />
  </PanelScrollView>
);

export const ListViewText = (text: TypographyProps) => <Typography.Label color={Colors.Black} {...text} />;

export const TextStyled = (text: TypographyProps) => (
  <Typography.Paragraph semiBold color={Colors.Black} {...text} />
);

export const ListViewTitleText = (text: TypographyProps) => <ListViewText color={Colors.Gray2} {...text} />;

export const ListViewTitleContainer = ({ style, children }: BoxProps) => (
  <View style={[useRowPadding(14), style]}>{children}</View>
);

export const ListViewTitle = ({ titleText }: { titleText: string }) => (
  <ListViewTitleContainer>
    <ListViewTitleText role="heading">{titleText}</ListViewTitleText>
  </ListViewTitleContainer>
);

/** The grey page shows through the gaps between the rows, as dividers. */
export const ListViewList = ({ children }: Pick<BoxProps, 'children'>) => (
  <View style={styles.list}>{children}</View>
);

export const ListViewItemContainer = ({ style, children }: BoxProps) => (
  <View style={[styles.white, style]}>{children}</View>
);

export const ListViewPlainItem = ({ style, children }: BoxProps) => (
  <ListViewItemContainer style={[styles.row, useRowPadding(), style]}>{children}</ListViewItemContainer>
);

/** A white row that stacks its children vertically. */
export const ListViewColumnItem = ({ style, children }: BoxProps) => (
  <ListViewItemContainer style={[useRowPadding(), style]}>{children}</ListViewItemContainer>
);

export const ListViewListItemInsideDivider = ({ style }: Pick<BoxProps, 'style'>) => (
  <View style={[styles.divider, style]} />
);

interface ListViewLinkItemProps extends BoxProps {
  onPress: () => void;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

export const ListViewLinkItem = ({
  onPress,
  style,
  contentContainerStyle,
  children,
}: ListViewLinkItemProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={onPress}
    style={[styles.white, styles.row, useRowPadding(), style]}
  >
    <View style={[styles.content, contentContainerStyle]}>{children}</View>
    <ArrowIcon size={useResponsiveContext().rpx(24)} style={styles.arrow} />
  </TouchableOpacity>
);

interface ListViewListFieldItemProps extends Pick<BoxProps, 'style'> {
  titleText: string;
  detailText: ReactNode;
}

export const ListViewListFieldItem = ({ titleText, detailText, style }: ListViewListFieldItemProps) => (
  <ListViewPlainItem style={[styles.field, style]}>
    <ListViewText color={Colors.Gray2}>{titleText}</ListViewText>
    <ListViewText color={Colors.Gray2} align="right" style={styles.content}>
      {detailText}
    </ListViewText>
  </ListViewPlainItem>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND },
  list: { gap: StyleSheet.hairlineWidth },
  white: { backgroundColor: Colors.White },
  row: { flexDirection: 'row', alignItems: 'center' },
  divider: { height: StyleSheet.hairlineWidth, backgroundColor: BACKGROUND },
  content: { flex: 1 },
  arrow: { flexShrink: 0, marginRight: -8 },
  field: { gap: 16 },
});
