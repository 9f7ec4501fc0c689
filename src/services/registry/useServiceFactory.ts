import { use } from 'react';
import { ServiceFactoryContext } from './ServiceFactoryProvider';
import type { ServiceFactory } from './serviceFactory';

/** Never undefined, as the app's provider surrounds all screens. */
export const useServiceFactory = () => use(ServiceFactoryContext) as ServiceFactory;
