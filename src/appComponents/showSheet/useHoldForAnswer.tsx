import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { usePreventDragToDismissWhenMounted } from '@/components/sheets/usePreventDragToDismissWhenMounted';
import { ShowCaseBackButton } from './ShowCaseBackButton';

/** Prevents the user from leaving the sheet's screen without an answer, unless sending the answer has failed. */
export const useHoldForAnswer = (hasFailed: boolean) => {
  const navigation = useNavigation();
  useEffect(() => {
    navigation.setOptions({
      headerLeft: () => hasFailed && <ShowCaseBackButton />,
      gestureEnabled: hasFailed,
    });
  }, [navigation, hasFailed]);
  usePreventDragToDismissWhenMounted(!hasFailed);
};
