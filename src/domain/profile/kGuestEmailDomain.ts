/** Buyers without an account get an address at this domain, which no person has. */
export const kGuestEmailDomain = process.env.EXPO_PUBLIC_GUEST_EMAIL_DOMAIN || 'guest.kestrix.example';
