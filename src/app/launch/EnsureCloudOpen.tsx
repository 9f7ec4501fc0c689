import { type PropsWithChildren, useEffect, useState } from 'react';
import { openCloud } from '@/services/cloud';
import { appEnvironment } from '@/services/environment';

/** Renders its children only once the cloud is open, so that they can use it. */
export const EnsureCloudOpen = ({ children }: PropsWithChildren) => {
  const [isOpen, setIsOpen] = useState(false);
  const [failure, setFailure] = useState<Error>();
  useEffect(() => {
    openCloud().then((cloud) => {
      // Lets E2E tests use the app's connection directly, for example to sign in.
      if (appEnvironment.isE2E) Object.assign(globalThis, { cloud });
      setIsOpen(true);
    }, setFailure);
  }, []);
  if (failure) throw failure;
  return isOpen && children;
};
