import AsyncStorage from '@react-native-async-storage/async-storage';
import { SESSION_KEY } from './getSessionId';

export const clearSessionId = () => AsyncStorage.removeItem(SESSION_KEY);
