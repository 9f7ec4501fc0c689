import { useNavigation } from '@react-navigation/native';
import type { RootNavigation } from './routes';

/** The navigation of the calling screen. A page that its stack doesn't have opens on the outer stack that has it. */
export const useAppModalNavigation = () => useNavigation<RootNavigation>();
