import { HeaderTitle } from '@react-navigation/elements';
import { colord } from 'colord';
import { type ComponentProps, type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Typography } from '@/components/look/Typography';
import { useTheme } from '@/components/look/useTheme';
import { BottomSheetContext } from '@/components/sheets/BottomSheetContext';
import { coloredLine } from './coloredLine';

interface MultilineHeaderTitleProps extends Omit<ComponentProps<typeof HeaderTitle>, 'children'> {
  children?: ReactNode;
}

/** The standard header title, with room for a second, coloured line under it. */
export const MultilineHeaderTitle = ({ children, ...title }: MultilineHeaderTitleProps) => {
  const { primaryDarkColor } = useTheme().colors;
  const isInSheet = useContext(BottomSheetContext) !== null;
  if (typeof children !== 'string') return null;
  const [firstLine, secondLine] = children.split('\n');
  if (secondLine === undefined) return <HeaderTitle {...title}>{children}</HeaderTitle>;
  const { tintColor } = title;
  const { color = tintColor ? fade(tintColor) : primaryDarkColor, text } = coloredLine(secondLine);
  return (
    <View style={[styles.lines, isInSheet && styles.belowHandle]}>
      <HeaderTitle {...title}>{firstLine}</HeaderTitle>
      <Typography.Label color={color} lineHeight={isInSheet ? 14 : undefined} numberOfLines={1}>
        {text}
      </Typography.Label>
    </View>
  );
};

const fade = (color: string) => {
  const tint = colord(color);
  return tint.alpha(tint.alpha() * 0.4).toRgbString();
};

const styles = StyleSheet.create({ lines: { alignItems: 'center' }, belowHandle: { marginTop: 10 } });
