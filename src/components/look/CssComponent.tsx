import { type ComponentType, createElement } from 'react';

type CssComponentProps<P> = P & { component: ComponentType<P> };

/** Hands a style wrapper's style on to any component. */
export const CssComponent = <P extends object>({ component, ...rest }: CssComponentProps<P>) =>
  createElement(component, rest as unknown as P);
