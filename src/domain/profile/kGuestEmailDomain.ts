/** The domain of the e-mail addresses that are generated for buyers without an account. No real address has it. */
export const kGuestEmailDomain = process.env.EXPO_PUBLIC_GUEST_EMAIL_DOMAIN || 'guest.kestrix.example';
