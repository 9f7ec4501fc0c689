import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import type { onBackgroundPush as onPhones } from './onBackgroundPush';
import { openCloud } from './openCloud';

export const onBackgroundPush: typeof onPhones = (handler) => {
  openCloud().then(({ push }) => push?.setBackgroundMessageHandler(handler), onErrorIgnore);
};
