import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { usePreventDragToDismissWhenMounted } from '@/components/sheets/usePreventDragToDismissWhenMounted';
import { ShowCaseBackButton } from './ShowCaseBackButton';

/** The sheet's page can't be left without an answer, save where answering has failed. */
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
