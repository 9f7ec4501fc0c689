import { useState } from 'react';

/** What the first render's factory gives, for the component's life. */
export const useStableRef = <T>(factory: () => T): T => useState(factory)[0];
