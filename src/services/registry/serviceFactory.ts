import { services } from './services';

/** Everything that talks to the REST API, by the name under which screens ask for it. */
export const serviceFactory = {
  ...services,
};
export type ServiceFactory = typeof serviceFactory;
