import { use } from 'react';
import { ServiceFactoryContext } from './ServiceFactoryProvider';
import type { ServiceFactory } from './serviceFactory';

/** Every screen stands under the app's one provider. */
export const useServiceFactory = () => use(ServiceFactoryContext) as ServiceFactory;
