import { useState } from 'react';

/** Calls the factory on the first render, and returns the same result for the component's life. */
export const useStableRef = <T>(factory: () => T): T => useState(factory)[0];
