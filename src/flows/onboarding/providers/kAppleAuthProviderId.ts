export const kAppleAuthProviderId = 'apple.com';
