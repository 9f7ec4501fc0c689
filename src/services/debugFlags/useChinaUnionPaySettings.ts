import { useEffect, useState } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { TolvBridge } from '@/services/native/TolvBridge';

/** Whether the phone's payment sheet accepts China UnionPay cards. Always false without the native module. */
export const useChinaUnionPaySettings = () => {
  const [supportsChinaUnionPay, setSupported] = useState(false);

  useEffect(() => {
    TolvBridge.supportsChinaUnionPay?.().then(setSupported, onErrorIgnore);
  }, []);
  const onToggleSupportsChinaUnionPay = usePersistFn(() => {
    const changed = supportsChinaUnionPay
      ? TolvBridge.disableChinaUnionPay?.()
      : TolvBridge.enableChinaUnionPay?.();
    changed?.then(setSupported, onErrorIgnore);
  });
  return { supportsChinaUnionPay, onToggleSupportsChinaUnionPay };
};
