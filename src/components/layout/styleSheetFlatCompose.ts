import { type StyleProp, StyleSheet } from 'react-native';

/** Merges styles into one flat object. Later ones win. */
export const styleSheetFlatCompose = <S extends object>(...styles: StyleProp<S>[]): S =>
  StyleSheet.flatten(styles) as S;
