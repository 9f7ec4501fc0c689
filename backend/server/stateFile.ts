import { existsSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';

/** Replaces this server's own URL in the file, as the port may be another one after a restart. */
const HERE = 'http://local.backend';

const isRunning = (id: number) => {
  try {
    return process.kill(id, 0);
  } catch {
    return false;
  }
};

/** Locks the file, as two backends would overwrite each other's data. The lock of a crashed one is ignored. */
const claim = (file: string) => {
  const note = `${file}.pid`;
  const owner = existsSync(note) ? Number(readFileSync(note, 'utf8')) : undefined;
  if (owner && owner !== process.pid && isRunning(owner)) {
    const message = [
      `Another local backend (process ${owner}) stores its data in ${file}.`,
      'End it, or choose another file with --data.',
      // After a crash of the whole machine, any other program may have this process id.
      `If that process is another program, delete ${note}.`,
    ];
    throw Object.assign(new Error(message.join(' ')), { code: 'EBUSY' });
  }
  writeFileSync(note, String(process.pid));
  return () => rmSync(note, { force: true });
};

/** Stores the backend's state as JSON between two runs. */
export const createStateFile = (file: string, address: string) => {
  const release = claim(file);
  // The lookahead keeps port 480 from matching in port 4800. A slash can't mark the URL's end: clips contain the URL
  // without one.
  const ownAddress = new RegExp(`${address.replaceAll('.', '\\.')}(?!\\d)`, 'g');
  return {
    /** Passes the saved state to `fill`; returns false if there is no file. */
    load: (fill: (state: unknown) => void) => {
      if (!existsSync(file)) return false;
      try {
        const saved = readFileSync(file, 'utf8').replaceAll(HERE, address);
        // Older versions stored clips with the port of that time.
        fill(JSON.parse(saved.replace(/"http:\/\/127\.0\.0\.1:\d+"/g, `"${address}"`)));
      } catch (cause) {
        release();
        const message = `${file} is damaged, or is not a data file of the local backend. Choose another file with --data.`;
        throw Object.assign(new Error(message, { cause }), { code: 'EINVAL' });
      }
      return true;
    },
    /** Writes a second file first: if the backend is killed meanwhile, the old state stays complete. */
    write: (state: unknown) => {
      writeFileSync(`${file}.new`, JSON.stringify(state).replace(ownAddress, HERE));
      renameSync(`${file}.new`, file);
    },
    release,
  };
};
