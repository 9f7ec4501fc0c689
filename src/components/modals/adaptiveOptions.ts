import type { StackNavigationOptions } from '@react-navigation/stack';
import { isMobileLayout } from '@/components/layout/isMobileLayout';
import { centerModalOption } from './centerModalOption';

export type ExtraOptions = StackNavigationOptions | ((isMobileLayout: boolean) => StackNavigationOptions);

/** Returns a function: a window that was narrow when the app started may be wide when the page opens. */
export const adaptiveOptions =
  (onPhones: StackNavigationOptions, extra: ExtraOptions = {}) =>
  (): StackNavigationOptions => {
    const isMobile = isMobileLayout();
    return {
      ...(isMobile ? onPhones : centerModalOption),
      ...(typeof extra === 'function' ? extra(isMobile) : extra),
    };
  };
