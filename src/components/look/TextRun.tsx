import {
  Children,
  createContext,
  Fragment,
  isValidElement,
  type PropsWithChildren,
  type ReactNode,
  useContext,
} from 'react';
import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { isWeb } from '@/services/environment';
import { Colors } from './Colors';
import { resolveColor, type TextColor } from './resolveColor';
import { type FaceName, textFace, type WeightFlags } from './textFace';
import { useTheme } from './useTheme';

type Space = number | 'auto';

export interface TypographyProps extends TextProps, WeightFlags {
  /** In screen points, already scaled with `rpx`. */
  size?: number;
  lineHeight?: number;
  color?: TextColor;
  italic?: boolean;
  family?: FaceName;
  align?: 'center' | 'left' | 'right';
  opacity?: number;
  letterSpacing?: number;
  textTransform?: 'uppercase' | 'capitalize';
  decorationLine?: 'underline' | 'line-through';
  decorationColor?: TextColor;
  mt?: Space;
  mb?: Space;
  ml?: Space;
  mr?: Space;
  margin?: number;
  marginHorizontal?: number;
  marginVertical?: number;
  alignSelf?: 'center' | 'stretch';
}

/** A text's default look, in design units. */
export interface TextDefaults {
  size: number;
  lineHeight: number;
  face: FaceName;
}

const defaultColor: TextColor = { dark: Colors.White, light: Colors.Black };

/** True inside another text: a nested text has no defaults of its own, and changes only what its properties set. */
const InsideTextContext = createContext(false);

const isText = (part: ReactNode) => typeof part === 'string' || typeof part === 'number';

const inOwnElements = (children: ReactNode): ReactNode =>
  Children.map(children, (part) => {
    if (isText(part)) return <Text>{part}</Text>;
    return isValidElement<PropsWithChildren>(part) && part.type === Fragment
      ? inOwnElements(part.props.children)
      : part;
  });

/**
 * A browser that translates the page replaces or joins texts. React could then neither change nor remove a text that
 * has siblings. So this joins the texts, or puts each in its own element if there are other elements between them.
 */
const withoutSiblings = (children: ReactNode) => {
  const parts = Children.toArray(children);
  return parts.every(isText) ? parts.join('') : inOwnElements(children);
};

export const TextRun = ({ defaults, ...props }: TypographyProps & { defaults: TextDefaults }) => {
  const {
    size,
    lineHeight,
    color,
    light,
    regular,
    medium,
    semiBold,
    bold,
    black,
    italic,
    family,
    align,
    opacity,
    letterSpacing,
    textTransform,
    decorationLine,
    decorationColor,
    mt,
    mb,
    ml,
    mr,
    margin,
    marginHorizontal,
    marginVertical,
    alignSelf,
    style,
    children: parts,
    ...text
  } = props;
  const { rpx } = useResponsiveContext();
  const isDarkMode = useIsDarkMode();
  const theme = useTheme();
  const isInside = useContext(InsideTextContext);
  const base = isInside ? undefined : defaults;
  const shownColor = color ?? (isInside ? undefined : defaultColor);

  const look: TextStyle = {
    fontSize: size ?? (base && rpx(base.size)),
    lineHeight: lineHeight ?? (base && (size ?? rpx(base.size)) * (base.lineHeight / base.size)),
    fontFamily:
      textFace(family, { light, regular, medium, semiBold, bold, black }) ??
      (base && textFace(base.face, {})),
    color: shownColor && resolveColor(shownColor, isDarkMode, theme),
    fontStyle: italic ? 'italic' : undefined,
    textAlign: align,
    opacity,
    letterSpacing,
    textTransform,
    textDecorationLine: decorationLine,
    textDecorationColor: decorationColor && resolveColor(decorationColor, isDarkMode, theme),
    margin,
    marginHorizontal,
    marginVertical,
    marginTop: mt,
    marginBottom: mb,
    marginLeft: ml,
    marginRight: mr,
    alignSelf,
    // In browsers, a text with `flex` would stay at least as wide as its longest word, and push its neighbours out of
    // the row.
    minWidth: isWeb && StyleSheet.flatten(style)?.flex ? 0 : undefined,
  };
  const children = isWeb ? withoutSiblings(parts) : parts;
  const isPlain = isInside || typeof children === 'string';
  return (
    <Text {...text} style={[look, style]}>
      {isPlain ? children : <InsideTextContext value={true}>{children}</InsideTextContext>}
    </Text>
  );
};
