import { createContext, type ReactNode } from 'react';
import { type Theme, theme } from './theme';

export const ThemeContext = createContext<Theme>(theme);

/** A show room opens one of its own, with the colours that its seller chose. */
export const ThemeProvider = ({ theme, children }: { theme: Theme; children?: ReactNode }) => (
  <ThemeContext.Provider value={theme}>{children}</ThemeContext.Provider>
);
