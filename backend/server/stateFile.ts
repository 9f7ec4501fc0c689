import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';

/** Stands in the file for this server's own address, which may be another one next time. */
const HERE = 'http://local.backend/';

/** A market between two runs, as JSON. */
export const createStateFile = (file: string, address: string) => ({
  read: (): unknown =>
    existsSync(file) ? JSON.parse(readFileSync(file, 'utf8').replaceAll(HERE, `${address}/`)) : undefined,
  /** Whatever happens, the file holds either the old state or the new one. */
  write: (state: unknown) => {
    writeFileSync(`${file}.new`, JSON.stringify(state).replaceAll(`${address}/`, HERE));
    renameSync(`${file}.new`, file);
  },
});
