/** The device is used by touch: nothing may depend on a pointer that hovers. */
export const preferTouchBehavior = () =>
  !(typeof matchMedia === 'function' && matchMedia('(hover: hover) and (pointer: fine)').matches);
