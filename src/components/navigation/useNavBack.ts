import { StackActions, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

/** Takes the calling screen off its stack. On the first screen of a show's action sheet this closes the sheet. */
export const useNavBack = () => {
  const navigation = useNavigation();
  return useCallback(() => navigation.dispatch(StackActions.pop()), [navigation]);
};
