import { createContext, type ReactNode } from 'react';

export type UserInterfaceStyle = 'light' | 'dark';

export const UserInterfaceStyleContext = createContext<UserInterfaceStyle>('dark');

interface UserInterfaceIdiomProviderProps {
  /** Says which part of the app this is; shown by the developer tools. */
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
