import { type PropsWithChildren, useMemo } from 'react';
import { ThemeProvider } from '@/components/look/ThemeProvider';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { decideShowCaseTheme } from './decideShowCaseTheme';

export const ShowCaseThemeProvider = ({ show, children }: PropsWithChildren<{ show: CurrentShow }>) => (
  <ThemeProvider theme={useMemo(() => decideShowCaseTheme(show), [show])}>{children}</ThemeProvider>
);
