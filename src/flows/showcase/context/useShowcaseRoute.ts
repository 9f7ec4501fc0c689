import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RootStackParamList } from '@/components/navigation/routes';

export const useShowcaseRoute = () => useRoute<RouteProp<RootStackParamList, 'showcase'>>();
