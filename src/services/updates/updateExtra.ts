type Properties = Record<string, unknown>;

/** The release settings of an update. One without a `targetVersion` is skipped. */
export interface UpdateExtra {
  applyUpdate: string;
  targetVersion?: string;
  /** If the running bundle has this build code or a higher one, the update waits for the next start. */
  immediateUntil?: number;
  commitHash?: string;
  commitCount?: number | string;
}

const isRecord = (value: unknown): value is Properties => typeof value === 'object' && value !== null;

export const extraFromProperties = (properties: Properties) => {
  const { applyUpdate, targetVersion, immediateUntil, commitHash, commitCount } = properties;
  return {
    applyUpdate: applyUpdate ?? 'immediately',
    targetVersion,
    immediateUntil: immediateUntil ? Number(immediateUntil) : undefined,
    commitHash,
    commitCount,
  } as UpdateExtra;
};

export const getExtraFromManifest = (manifest: unknown): UpdateExtra | undefined => {
  if (!isRecord(manifest) || !isRecord(manifest.extra)) return undefined;
  const { expoClient } = manifest.extra;
  const inner = isRecord(expoClient) && isRecord(expoClient.extra) ? expoClient.extra : manifest.extra;
  return extraFromProperties(inner);
};
