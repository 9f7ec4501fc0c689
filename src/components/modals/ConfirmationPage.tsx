import { lazy } from 'react';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import { centerModalOption } from './centerModalOption';

export const ConfirmationPage = wrapLazyNavigatorScreen(
  lazy(() => import('./ConfirmationPageContent')),
  centerModalOption,
);
