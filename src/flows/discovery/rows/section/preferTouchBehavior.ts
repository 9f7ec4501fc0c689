/** True unless the main pointing device is a mouse, so that nothing may depend on hovering. */
export const preferTouchBehavior = () =>
  !(typeof matchMedia === 'function' && matchMedia('(hover: hover) and (pointer: fine)').matches);
