import { putBody } from './putBody';
import type * as Native from './putFile';

export const putFile: typeof Native.putFile = async (file) => {
  try {
    return await putBody(file, await (await fetch(file.localFileUri)).blob());
  } catch {
    return false;
  }
};
