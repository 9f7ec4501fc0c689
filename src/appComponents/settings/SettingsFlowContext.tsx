import { createContext, type PropsWithChildren, use } from 'react';

const marker = {};

/** Lets a page that can also open elsewhere know that it is inside the settings. The value holds no data. */
export const SettingsFlowContext = createContext<object | undefined>(undefined);

export const SettingsFlowContextProvider = ({ children }: PropsWithChildren) => (
  <SettingsFlowContext value={marker}>{children}</SettingsFlowContext>
);

/** Undefined outside the settings. */
export const useSettingsContext = () => use(SettingsFlowContext);
