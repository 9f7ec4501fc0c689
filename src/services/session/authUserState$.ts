export { authState$ as authUserState$ } from './authState$';
