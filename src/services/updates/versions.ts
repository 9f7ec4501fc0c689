export interface Version {
  major: number;
  minor: number;
  patch: number;
}
const operators = ['~=', '==', '>=', '<=', '~', '=', '>', '<'] as const;
type Operator = (typeof operators)[number];

const pattern = new RegExp(`^\\s*(${operators.join('|')})?\\s*(\\d+)\\.(\\d+)(?:\\.(\\d+))?\\s*$`);

/** Reads "3.61.4", "3.61" or ">=3.61.4"; undefined for any other text. */
export const parseVersion = (text: string, defaultOperator: Operator) => {
  const [, modifier = defaultOperator, major, minor, patch = 0] = pattern.exec(text) ?? [];
  if (!major) return undefined;
  const version: Version = { major: Number(major), minor: Number(minor), patch: Number(patch) };
  return { modifier: modifier as Operator, version };
};

export const parseVersionPlain = (text: string) =>
  operators.some((operator) => text.includes(operator)) ? undefined : parseVersion(text, '=')?.version;

/** Negative when the first is lower, 0 when both are the same. */
export const compareVersion = (a: Version, b: Version) =>
  a.major - b.major || a.minor - b.minor || a.patch - b.patch;

const holds: Record<Operator, (order: number) => boolean> = {
  '~': () => true,
  '=': (order) => order === 0,
  '==': (order) => order === 0,
  '>=': (order) => order >= 0,
  '~=': (order) => order >= 0,
  '<=': (order) => order <= 0,
  '>': (order) => order > 0,
  '<': (order) => order < 0,
};

/**
 * Whether a version fits "3.61.0", which includes later patches, "3.61.0-3.61.4" or "~3.61". Major and minor version
 * must be the same. Without a target, every version fits.
 */
export const isVersionMatchingTarget = (version: string, target?: string) => {
  const installed = parseVersion(version, '=')?.version;
  if (!installed) return false;
  if (!target) return true;
  const [lower = '', upper] = target.split(/[-,]/).map((bound) => bound.trim());
  const fits = (bound: ReturnType<typeof parseVersion>) =>
    bound !== undefined &&
    bound.version.major === installed.major &&
    bound.version.minor === installed.minor &&
    holds[bound.modifier](compareVersion(installed, bound.version));
  return fits(parseVersion(lower, '>=')) && (!upper || fits(parseVersion(upper, '<=')));
};

const numbersOf = (version: string) => version.split('.').map(Number);

/** Compares only as many numbers as both texts have. A text without numbers is never newer. */
export const isStoreVersionNewer = (native: string, store: string) => {
  const theirs = numbersOf(store);
  const pairs = numbersOf(native)
    .slice(0, theirs.length)
    .map((own, place) => [own, theirs[place] ?? 0] as const);
  const [own, other] = pairs.find(([a, b]) => a !== b) ?? [0, 0];
  return other > own;
};
