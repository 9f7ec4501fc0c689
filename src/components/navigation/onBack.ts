import { BackHandler } from 'react-native';

/** Asks `answer` at every press of Back until it is told to stop; true says that the press has done its work. */
export const onBack = (answer: () => boolean) => {
  const listening = BackHandler.addEventListener('hardwareBackPress', answer);
  return () => listening.remove();
};
