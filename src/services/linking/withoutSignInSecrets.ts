const decoded = (text: string) => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

const isSecret = (parameter: string) =>
  /^(gatedShowPassword|signature|phoneNumber|email)=/.test(decoded(parameter));

/**
 * Called before an address is kept or sent: the debug panel's and a feedback link's sign somebody in, so they lose
 * their query, and a gated show's its password. A guest's number and e-mail address are nobody else's either.
 */
export const withoutSignInSecrets = (address: string): string => {
  const [path = '', ...rest] = address.split('?');
  if (/debugPanel|slacklogin/.test(decoded(path))) return path;
  const query = rest.join('?').split('&');
  if (!query.some(isSecret)) return address;
  const kept = query.filter((parameter) => !isSecret(parameter));
  return kept.length ? `${path}?${kept.join('&')}` : path;
};
