import { createContext, type ReactNode } from 'react';
import { type ServiceFactory, serviceFactory } from './serviceFactory';

export const ServiceFactoryContext = createContext<ServiceFactory | undefined>(undefined);

interface ServiceFactoryProviderProps {
  /** Replaces all of the default services. */
  services?: ServiceFactory;
  children?: ReactNode;
}

export const ServiceFactoryProvider = ({
  services = serviceFactory,
  children,
}: ServiceFactoryProviderProps) => <ServiceFactoryContext value={services}>{children}</ServiceFactoryContext>;
