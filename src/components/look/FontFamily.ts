export const FontFamily = {
  Light: 'Montserrat-Light',
  Normal: 'Montserrat-Regular',
  Medium: 'Montserrat-Medium',
  SemiBold: 'Montserrat-SemiBold',
  Bold: 'Montserrat-Bold',
  Black: 'Montserrat-Black',
  Sequel100Black45: 'Sequel-100-Black-45',
  Sequel100Black65: 'Sequel-100-Black-65',
  Sequel100Black75: 'Sequel-100-Black-75',
} as const;
