/** True unless the main pointing device is a mouse. If true, nothing may depend on hovering. */
export const preferTouchBehavior = () =>
  !(typeof matchMedia === 'function' && matchMedia('(hover: hover) and (pointer: fine)').matches);
