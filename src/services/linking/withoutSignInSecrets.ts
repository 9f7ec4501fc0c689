const decoded = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

const isShowPassword = (parameter: string) => decoded(parameter).startsWith('gatedShowPassword=');

/**
 * Called before an address is kept or sent: the debug panel's and a feedback link's sign somebody in, so they lose
 * their query, and a gated show's its password.
 */
export const withoutSignInSecrets = (address: string): string => {
  const [path = '', ...rest] = address.split('?');
  if (/debugPanel|slacklogin/.test(decoded(path))) return path;
  const query = rest.join('?').split('&');
  if (!query.some(isShowPassword)) return address;
  const kept = query.filter((parameter) => !isShowPassword(parameter));
  return kept.length ? `${path}?${kept.join('&')}` : path;
};
