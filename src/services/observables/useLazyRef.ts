import { type RefObject, useRef, useState } from 'react';

/** Like `useRef`, but `init` makes the initial value, on the first render only. */
export const useLazyRef = <T>(init: () => T): RefObject<T> => useRef(useState(init)[0]);
