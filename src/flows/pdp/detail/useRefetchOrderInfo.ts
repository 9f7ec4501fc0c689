import { useEffect, useState } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

/** A value selected from the latest order preview. An empty or failed preview keeps the previous value. */
export const useRefetchOrderInfo = <Result, Value>(
  refetch: () => Promise<Result | undefined>,
  select: (result: Result) => Value,
) => {
  const [value, setValue] = useState<Value>();
  const choose = usePersistFn(select);
  useEffect(() => {
    let isWanted = true;
    refetch()
      .then((result) => {
        if (isWanted && result) setValue(() => choose(result));
      })
      .catch(onErrorIgnore);
    return () => {
      isWanted = false;
    };
  }, [refetch, choose]);
  return value;
};
