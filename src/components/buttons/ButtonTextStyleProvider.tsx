import { createContext, type ReactNode, useContext, useMemo } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { styleSheetFlatCompose } from '@/components/layout/styleSheetFlatCompose';

const ButtonTextStyleContext = createContext<TextStyle>({});

/** The look of text inside the button that is being drawn. */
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
