import { type PropsWithChildren, useEffect, useState } from 'react';
import { openCloud } from '@/services/cloud';
import { appEnvironment } from '@/services/environment';

/** Everything below may use the cloud. */
export const EnsureCloudOpen = ({ children }: PropsWithChildren) => {
  const [isOpen, setIsOpen] = useState(false);
  const [failure, setFailure] = useState<Error>();
  useEffect(() => {
    openCloud().then((cloud) => {
      // Browser walks act through the app's own connection where no page does it yet.
      if (appEnvironment.isE2E) Object.assign(globalThis, { cloud });
      setIsOpen(true);
    }, setFailure);
  }, []);
  if (failure) throw failure;
  return isOpen && children;
};
