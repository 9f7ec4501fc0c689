import AsyncStorage from '@react-native-async-storage/async-storage';
import { SESSION_KEY } from './getSessionId';
import { forgetUnstoredId } from './storedId';

export const clearSessionId = () => {
  forgetUnstoredId(SESSION_KEY);
  return AsyncStorage.removeItem(SESSION_KEY);
};
