import { createContext, type ReactNode, useContext, useMemo } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { styleSheetFlatCompose } from '@/components/layout/styleSheetFlatCompose';

const ButtonTextStyleContext = createContext<TextStyle>({});

/** Returns the text style that the surrounding button sets for its content. */
export const useButtonTextStyle = () => useContext(ButtonTextStyleContext);

/** Adds its style to the one already in scope. */
export const ButtonTextStyleProvider = ({
  style,
  children,
}: {
  style?: StyleProp<TextStyle>;
  children?: ReactNode;
}) => {
  const outer = useButtonTextStyle();
  const composed = useMemo(() => styleSheetFlatCompose<TextStyle>(outer, style), [outer, style]);
  return <ButtonTextStyleContext.Provider value={composed}>{children}</ButtonTextStyleContext.Provider>;
};

export const ButtonTextStyleConsumer = ButtonTextStyleContext.Consumer;
