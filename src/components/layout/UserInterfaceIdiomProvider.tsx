import { createContext, type ReactNode } from 'react';

export type UserInterfaceStyle = 'light' | 'dark';

export const UserInterfaceStyleContext = createContext<UserInterfaceStyle>('dark');

interface UserInterfaceIdiomProviderProps {
  /** Identifies this part of the app in React's developer tools. The code itself doesn't use it. */
  name: string;
  userInterfaceStyle: UserInterfaceStyle;
  children?: ReactNode;
}

export const UserInterfaceIdiomProvider = ({
  userInterfaceStyle,
  children,
}: UserInterfaceIdiomProviderProps) => (
  <UserInterfaceStyleContext.Provider value={userInterfaceStyle}>
    {children}
  </UserInterfaceStyleContext.Provider>
);
