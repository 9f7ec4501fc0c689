import type { StackNavigationProp } from '@react-navigation/stack';

export type Closable = Pick<
  StackNavigationProp<Record<string, object | undefined>>,
  'pop' | 'goBack' | 'getState' | 'dispatch'
>;

/** Closes the page in front together with the one that it was opened from. */
export const closeWithPageBeneath = async (page: Closable) => page.pop(2);
