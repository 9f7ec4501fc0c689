import { memo, type ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Collapsible } from '@/components/collapsible/Collapsible';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

/** The side margins of a section, in design units. */
export const kRowContainerPadding = 15.5;

interface ListingDetailPageSectionProps {
  title?: string;
  /** Whether a press on the title hides the content. */
  collapsible?: boolean;
  style?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  headerContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  caretStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const ListingDetailPageSection = memo(
  ({
    title,
    collapsible,
    style,
    headerStyle,
    headerContainerStyle,
    titleStyle,
    contentContainerStyle,
    caretStyle,
    children,
  }: ListingDetailPageSectionProps) => {
    const { rpx } = useResponsiveContext();
    const insets = { marginHorizontal: rpx(kRowContainerPadding) };
    const heading = title && (
      <Typography.Text
        bold
        role="heading"
        size={rpx(12)}
        color={Colors.Black}
        letterSpacing={0.4}
        textTransform="uppercase"
        style={titleStyle}
      >
        {title}
      </Typography.Text>
    );
    if (collapsible && title)
      return (
        <Collapsible.Panel
          header={heading}
          style={[insets, style]}
          headerStyle={headerStyle}
          headerContainerStyle={headerContainerStyle}
          contentContainerStyle={contentContainerStyle}
          caretStyle={caretStyle}
        >
          {children}
        </Collapsible.Panel>
      );
    return (
      <View style={[insets, style]}>
        {heading && <View style={[{ flexDirection: 'row' }, headerStyle]}>{heading}</View>}
        <View style={contentContainerStyle}>{children}</View>
      </View>
    );
  },
);
