import { type ComponentType, createElement } from 'react';

type CssComponentProps<P> = P & { component: ComponentType<P> };

/** Renders `component` with all other properties. */
export const CssComponent = <P extends object>({ component, ...rest }: CssComponentProps<P>) =>
  createElement(component, rest as unknown as P);
