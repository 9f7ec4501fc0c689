import { Platform } from 'react-native';
import { dropShadow } from '@/components/layout/dropShadow';

/** The shadow of the cells in search results. */
export const kShadowStyle = dropShadow(0, 0, 5, `rgba(0, 0, 0, ${Platform.OS === 'android' ? 0.4 : 0.1})`);
