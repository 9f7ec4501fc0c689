import { isMobileLayout } from '@/components/layout/isMobileLayout';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';

const pageSize = (isMobile: boolean) => (isMobile ? 30 : 100);

export const getAvailableShowPageSize = () => pageSize(isMobileLayout());
export const useAvailableShowPageSize = () => pageSize(useIsMobileLayout());
