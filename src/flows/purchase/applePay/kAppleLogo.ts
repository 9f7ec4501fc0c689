/** Apple's system font shows this character as the company's logo. */
export const kAppleLogo = '\uF8FF';
