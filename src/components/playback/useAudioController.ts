import { use } from 'react';
import { AudioControllerContext } from './AudioController';

/** The nearest surface's sound; nothing outside every `AudioController`. */
export const useAudioController = () => use(AudioControllerContext);
