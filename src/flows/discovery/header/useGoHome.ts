import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';

export const useGoHome = () => {
  const navigation = useAppModalNavigation();
  return () => navigation.navigate('home');
};
