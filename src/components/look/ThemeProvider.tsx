import { createContext, type ReactNode } from 'react';
import { type Theme, theme } from './theme';

export const ThemeContext = createContext<Theme>(theme);

/** Show pages have a provider of their own, with the colours that the seller chose. */
export const ThemeProvider = ({ theme, children }: { theme: Theme; children?: ReactNode }) => (
  <ThemeContext.Provider value={theme}>{children}</ThemeContext.Provider>
);
