import type { StackNavigationProp } from '@react-navigation/stack';

export type Closable = Pick<
  StackNavigationProp<Record<string, object | undefined>>,
  'pop' | 'goBack' | 'getState' | 'dispatch' | 'isFocused' | 'getParent'
>;

/** Closes the page in front together with the one that opened it. Ignores a second press. */
export const closeWithPageBeneath = async (page: Closable) => {
  if (page.isFocused()) page.pop(2);
};
