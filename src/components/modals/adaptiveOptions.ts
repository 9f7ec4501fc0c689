import type { StackNavigationOptions } from '@react-navigation/stack';
import { isMobileLayout } from '@/components/layout/isMobileLayout';
import { centerModalOption } from './centerModalOption';

export type ExtraOptions = StackNavigationOptions | ((isMobileLayout: boolean) => StackNavigationOptions);

/** Returns a function, so that the options suit the window's width when the page opens, not when the app started. */
export const adaptiveOptions =
  (onPhones: StackNavigationOptions, extra: ExtraOptions = {}) =>
  (): StackNavigationOptions => {
    const isMobile = isMobileLayout();
    return {
      ...(isMobile ? onPhones : centerModalOption),
      ...(typeof extra === 'function' ? extra(isMobile) : extra),
    };
  };
