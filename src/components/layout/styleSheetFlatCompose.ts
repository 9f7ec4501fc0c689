import { type StyleProp, StyleSheet } from 'react-native';

/** One flat style of all the given ones; the later wins. */
export const styleSheetFlatCompose = <S extends object>(...styles: StyleProp<S>[]): S =>
  StyleSheet.flatten(styles) as S;
