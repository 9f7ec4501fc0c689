import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';

/** False if the page is the main tab "user", which has nothing to go back to. */
export const useShouldShowBackButton = () => {
  let navigation: NavigationProp<ParamListBase> | undefined = useNavigation<NavigationProp<ParamListBase>>();
  while (navigation) {
    const { routes, index } = navigation.getState();
    if (routes[index]?.name === 'user') return false;
    navigation = navigation.getParent();
  }
  return true;
};
