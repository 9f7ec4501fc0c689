export { parsePhoneNumberFromString } from 'libphonenumber-js';
