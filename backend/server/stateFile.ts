import { existsSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';

/** Stands in the file for this server's own address, which may be another one next time. */
const HERE = 'http://local.backend/';

const isRunning = (id: number) => {
  try {
    return process.kill(id, 0);
  } catch {
    return false;
  }
};

/** Two markets on one file would overwrite each other. What a crashed one has left behind holds nobody up. */
const claim = (file: string) => {
  const note = `${file}.pid`;
  const owner = existsSync(note) ? Number(readFileSync(note, 'utf8')) : undefined;
  if (owner && owner !== process.pid && isRunning(owner)) {
    const words = [
      `Another market (process ${owner}) keeps its state in ${file}.`,
      'End it, or choose another file with --data.',
      // After a crash of the whole machine its number may be that of anything.
      `If this process is no market, delete ${note}.`,
    ];
    throw Object.assign(new Error(words.join(' ')), { code: 'EBUSY' });
  }
  writeFileSync(note, String(process.pid));
  return () => rmSync(note, { force: true });
};

/** A market between two runs, as JSON. */
export const createStateFile = (file: string, address: string) => {
  const release = claim(file);
  return {
    /** Hands over what the file holds; false without a file. */
    load: (fill: (state: unknown) => void) => {
      if (!existsSync(file)) return false;
      try {
        fill(JSON.parse(readFileSync(file, 'utf8').replaceAll(HERE, `${address}/`)));
      } catch (cause) {
        release();
        const words = `${file} holds no market, or a damaged one. Choose another file with --data.`;
        throw Object.assign(new Error(words, { cause }), { code: 'EINVAL' });
      }
      return true;
    },
    /** Whatever happens, the file holds either the old state or the new one. */
    write: (state: unknown) => {
      writeFileSync(`${file}.new`, JSON.stringify(state).replaceAll(`${address}/`, HERE));
      renameSync(`${file}.new`, file);
    },
    release,
  };
};
