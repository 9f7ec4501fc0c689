import { type RefObject, useRef, useState } from 'react';

/** A ref that starts with what the first render's `init` gives. */
export const useLazyRef = <T>(init: () => T): RefObject<T> => useRef(useState(init)[0]);
