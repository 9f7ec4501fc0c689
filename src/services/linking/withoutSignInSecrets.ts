const decoded = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

/** Parameters that give access to a show, a wallet or an account, or that identify a guest. */
export const privateParameters = ['gatedShowPassword', 'signature', 'uuid', 'phoneNumber', 'email'];

const isPrivate = (parameter: string) => privateParameters.includes(decoded(parameter).split('=')[0] ?? '');

/**
 * Removes the private parameters from a URL before it is stored or sent. URLs of the debug panel and of feedback links
 * can sign a user in, so they lose their whole query.
 */
export const withoutSignInSecrets = (address: string): string => {
  const [path = '', ...rest] = address.split('?');
  if (/debugPanel|slacklogin/.test(decoded(path))) return path;
  const query = rest.join('?').split('&');
  if (!query.some(isPrivate)) return address;
  const kept = query.filter((parameter) => !isPrivate(parameter));
  return kept.length ? `${path}?${kept.join('&')}` : path;
};
