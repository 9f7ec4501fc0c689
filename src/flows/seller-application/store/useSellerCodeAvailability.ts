import { useEffect, useRef, useState } from 'react';
import type { Form } from '@/components/forms/useForm';
import { validateSellerCode } from '@/domain/validators/validateSellerCode';
import type { SellerApplicationValues } from '@/flows/seller-application/form/sellerApplicationFields';
import { usePersistFn } from '@/services/async/usePersistFn';
import { makeDebug } from '@/services/debug';
import { useDebouncedValue } from '@/services/observables/useDebouncedValue';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

const debug = makeDebug('seller-application');

/** Asks the server whether the code is still available, once the applicant stops typing. */
export const useSellerCodeAvailability = ({ value, error, loading }: Form<SellerApplicationValues>) => {
  const { appSellerApplicationService } = useServiceFactory();
  const [lastAvailableName, setLastAvailableName] = useState('');
  const newest = useRef(0);
  const [, settled$] = useDebouncedValue({ input: value.sellerCode, initialValue: '', duration: 1000 });

  const performAvailabilityCheck = usePersistFn(async (code: string) => {
    // Responses to earlier checks are ignored: they are about another code.
    const check = ++newest.current;
    const isNewest = () => check === newest.current;
    error.sellerCode(null);
    loading.sellerCode(false);
    if (code === lastAvailableName || validateSellerCode(code).type === 'invalid') return;
    loading.sellerCode(true);
    try {
      const { unique } =
        await appSellerApplicationService.appSellerApplicationApiControllerValidateSellerCode({
          sellerCode: code,
        });
      if (!isNewest()) return;
      if (unique) setLastAvailableName(code);
      else error.sellerCode('Sorry, this url is already taken');
    } catch (failure) {
      debug.error('%s', failure);
      if (isNewest()) error.sellerCode('Error occurred while checking for you');
    } finally {
      if (isNewest()) loading.sellerCode(false);
    }
  });
  useEffect(() => {
    const checking = settled$.subscribe((code) => void performAvailabilityCheck(code.trim()));
    return () => {
      checking.unsubscribe();
      newest.current++;
      // The form outlives this page: an error left here would block the earlier pages, which don't show the field.
      error.sellerCode(null);
      loading.sellerCode(false);
    };
  }, [settled$, performAvailabilityCheck, error, loading]);
  return { lastAvailableName };
};
