/** Popular mail providers. Short names are left out: with a single typo they would match other real domains. */
const providers = [
  'gmail.com',
  'yahoo.com',
  'hotmail.com',
  'outlook.com',
  'icloud.com',
  'protonmail.com',
  'googlemail.com',
  'rocketmail.com',
  'comcast.net',
  'verizon.net',
  'sbcglobal.net',
];
const honestNeighbours = ['mail.com', 'email.com', 'ymail.com'];

/** Top-level domains that don't exist, but are a typo away from a common one. */
const misspeltEndings: Record<string, string | undefined> = {
  con: 'com',
  cmo: 'com',
  ocm: 'com',
  comm: 'com',
  vom: 'com',
  xom: 'com',
  cim: 'com',
  nte: 'net',
  ner: 'net',
  ogr: 'org',
  orgg: 'org',
};

/** The number of typos between two texts: an extra letter, a missing one, a wrong one, or two swapped. */
const countSlips = (typed: string, meant: string) => {
  const rows = [Array.from({ length: meant.length + 1 }, (_, column) => column)];
  const at = (row: number, column: number) => rows[row]?.[column] ?? Number.POSITIVE_INFINITY;
  for (let row = 1; row <= typed.length; row++) {
    const slips = [row];
    rows.push(slips);
    for (let column = 1; column <= meant.length; column++) {
      const isSame = typed[row - 1] === meant[column - 1];
      const isSwapped = typed[row - 1] === meant[column - 2] && typed[row - 2] === meant[column - 1];
      slips[column] = Math.min(
        at(row - 1, column) + 1,
        at(row, column - 1) + 1,
        at(row - 1, column - 1) + (isSame ? 0 : 1),
        isSwapped ? at(row - 2, column - 2) + 1 : Number.POSITIVE_INFINITY,
      );
    }
  }
  return at(typed.length, meant.length);
};

const correctDomain = (domain: string) => {
  if (providers.includes(domain) || honestNeighbours.includes(domain)) return undefined;
  const provider = providers.find((name) => countSlips(domain, name) <= (name.length < 10 ? 1 : 2));
  if (provider) return provider;
  const [, name, ending = ''] = /^(.+\.)([^.]+)$/.exec(domain) ?? [];
  const meant = Object.hasOwn(misspeltEndings, ending) ? misspeltEndings[ending] : undefined;
  return meant && `${name}${meant}`;
};

/** The email address that the user probably meant; undefined if the given one looks right. */
export const correctEmailAddress = (address: string) => {
  const [, mailbox, domain = ''] = /^([^@\s]+)@([^@\s]+)$/.exec(address.trim()) ?? [];
  const meant = correctDomain(domain.toLowerCase());
  return mailbox && meant ? `${mailbox}@${meant}` : undefined;
};
