import { type ComponentType, createContext, type ReactNode, useContext } from 'react';
import type { ButtonVariantProps } from './ButtonVariant';
import { DefaultButtonVariant } from './DefaultButtonVariant';

const DefaultButtonVariantContext = createContext<ComponentType<ButtonVariantProps>>(DefaultButtonVariant);

interface DefaultButtonVariantProviderProps {
  ButtonVariant: ComponentType<ButtonVariantProps>;
  children?: ReactNode;
}

/** Sets the look of every `VariantButton` inside that has no `Variant` of its own. */
export const DefaultButtonVariantProvider = ({
  ButtonVariant,
  children,
}: DefaultButtonVariantProviderProps) => (
  <DefaultButtonVariantContext.Provider value={ButtonVariant}>
    {children}
  </DefaultButtonVariantContext.Provider>
);

export const useDefaultButtonVariant = () => useContext(DefaultButtonVariantContext);
