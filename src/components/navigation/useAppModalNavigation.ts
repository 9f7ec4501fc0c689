import { useNavigation } from '@react-navigation/native';
import type { RootNavigation } from './routes';

/** The calling screen's own handle. Pages that its stack lacks open on the stack that has them. */
export const useAppModalNavigation = () => useNavigation<RootNavigation>();
