export const errorMessage = {
  email: 'Invalid email format',
  username: 'User name can only contain letters (a-z, A-Z), numbers (0-9), underscore (_), and periods (.) ',
  phone: 'Invalid phone format',
  dateFormat: 'Invalid Date format',
  cvv: 'Invalid CVV',
  httpUrl: 'Invalid URL format',
  state: 'Invalid State',
  decimal: 'Invalid Decimal',
  integer: 'Invalid Number',
} as const;
