import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';

/** The page of the person's own tab has nowhere to go back to. */
export const useShouldShowBackButton = () => {
  let navigation: NavigationProp<ParamListBase> | undefined = useNavigation<NavigationProp<ParamListBase>>();
  while (navigation) {
    const { routes, index } = navigation.getState();
    if (routes[index]?.name === 'user') return false;
    navigation = navigation.getParent();
  }
  return true;
};
