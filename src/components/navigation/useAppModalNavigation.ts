import { useNavigation } from '@react-navigation/native';
import type { RootNavigation } from './routes';

/**
 * Returns the calling screen's navigation. Pages that are missing from the screen's own stack open on the nearest
 * parent stack that has them.
 */
export const useAppModalNavigation = () => useNavigation<RootNavigation>();
