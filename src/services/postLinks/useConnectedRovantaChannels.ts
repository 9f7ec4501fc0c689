import { useEffect, useRef, useState } from 'react';
import { ChannelTypeEnum } from '@/api/enums/postLinks';
import type { Channel } from '@/api/models/postLinks';
import { errorMessage } from '@/services/errors/errorMessage';
import { showAlert } from '@/services/errors/showAlert';
import { rovantaDebug as debug } from './rovantaDebug';
import { useRovantaService } from './useRovantaService';

interface ConnectedChannels {
  loading: boolean;
  error?: unknown;
  channels?: Channel[];
}

/** The social platform's error message, which the service passes on. */
const EXPIRED = /Cannot call API for app.*on behalf of user/i;

/** The seller's Instagram accounts that the service works with. */
export const useConnectedRovantaChannels = () => {
  const service = useRovantaService();
  const [state, setState] = useState<ConnectedChannels>({ loading: true });
  // Each new service client loads again, but the seller should see the alert only once.
  const hasAlertedExpiry = useRef(false);
  useEffect(() => {
    let isLatest = true;
    setState(({ channels }) => ({ loading: true, channels }));
    service.channelsGet().then(
      (all) => {
        const channels = all.filter(({ type }) => type === ChannelTypeEnum.IgAccount);
        if (isLatest) setState({ loading: false, channels });
      },
      (error) => {
        debug.error('Failed to fetch channels', error);
        if (!isLatest) return;
        const isExpired = EXPIRED.test(errorMessage(error));
        setState(({ channels }) => ({ loading: false, channels, error: isExpired ? undefined : error }));
        if (!isExpired || hasAlertedExpiry.current) return;
        hasAlertedExpiry.current = true;
        showAlert(
          'Oops!',
          'Sorry, your rovanta connections seem expired. Please reconnect your Instagram account and try again later.',
        );
      },
    );
    return () => {
      isLatest = false;
    };
  }, [service]);
  return state;
};
