import { type ComponentType, createElement } from 'react';

type IfHookProps<P> = P & { useHook: () => boolean; component: ComponentType<P> };

/** Shows the component for as long as the hook says yes. */
export const IfHook = <P extends object>({ useHook, component, ...rest }: IfHookProps<P>) =>
  useHook() ? createElement(component, rest as unknown as P) : null;
