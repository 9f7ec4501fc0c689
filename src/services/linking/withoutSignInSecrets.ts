const decoded = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

/** What opens a show or a wallet to whoever has it, signs in by a feedback link, or tells who a guest is. */
export const privateParameters = ['gatedShowPassword', 'signature', 'uuid', 'phoneNumber', 'email'];

const isPrivate = (parameter: string) => privateParameters.includes(decoded(parameter).split('=')[0] ?? '');

/**
 * Called before an address is kept or sent: the debug panel's and a feedback link's sign somebody in, so they lose
 * their query, and others their private parameters.
 */
export const withoutSignInSecrets = (address: string): string => {
  const [path = '', ...rest] = address.split('?');
  if (/debugPanel|slacklogin/.test(decoded(path))) return path;
  const query = rest.join('?').split('&');
  if (!query.some(isPrivate)) return address;
  const kept = query.filter((parameter) => !isPrivate(parameter));
  return kept.length ? `${path}?${kept.join('&')}` : path;
};
