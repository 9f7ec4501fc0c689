import { createContext, type PropsWithChildren, use } from 'react';

const marker = {};

/** Tells a page that also opens elsewhere that it stands inside the settings. It carries no data. */
export const SettingsFlowContext = createContext<object | undefined>(undefined);

export const SettingsFlowContextProvider = ({ children }: PropsWithChildren) => (
  <SettingsFlowContext value={marker}>{children}</SettingsFlowContext>
);

/** Nothing outside the settings. */
export const useSettingsContext = () => use(SettingsFlowContext);
