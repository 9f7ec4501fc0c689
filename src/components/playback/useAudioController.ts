import { use } from 'react';
import { AudioControllerContext } from './AudioController';

/** Sound controls of the nearest `AudioController`; undefined outside of one. */
export const useAudioController = () => use(AudioControllerContext);
