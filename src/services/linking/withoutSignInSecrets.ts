const decoded = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

/** The debug panel's address may carry a password or a token: drop its query before the address is kept or sent. */
export const withoutSignInSecrets = (address: string): string => {
  const path = address.split('?', 1)[0] ?? '';
  return decoded(path).includes('debugPanel') ? path : address;
};
