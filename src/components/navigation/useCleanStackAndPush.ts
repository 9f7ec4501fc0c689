import { CommonActions, type NavigationProp, type ParamListBase } from '@react-navigation/native';

type StackHandle = Pick<NavigationProp<ParamListBase>, 'dispatch' | 'getState'>;

const cleanStackAndPush = (navigation: StackHandle, name: string, params?: object) =>
  navigation.dispatch({
    ...CommonActions.reset({ index: 0, routes: [{ name, params }] }),
    target: navigation.getState().key,
  });

/** Replaces all pages of the stack with a new one, so that going back leaves the flow. */
export const useCleanStackAndPush = () => cleanStackAndPush;
