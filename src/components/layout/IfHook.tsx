import { type ComponentType, createElement } from 'react';

type IfHookProps<P> = P & { useHook: () => boolean; component: ComponentType<P> };

/** Renders the component while the hook returns true. */
export const IfHook = <P extends object>({ useHook, component, ...rest }: IfHookProps<P>) =>
  useHook() ? createElement(component, rest as unknown as P) : null;
