import { useEffect, useState } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

/** What the latest preview says of one matter. An empty or failed one leaves what was known before. */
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
