export { parsePhoneNumberFromString, parsePhoneNumberWithError } from 'libphonenumber-js';
