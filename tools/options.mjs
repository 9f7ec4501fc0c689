// The options of `npm start` and `npm run dev`. They are read before anything is installed or built.
import { parseArgs } from 'node:util';

const USAGE = `Options:
  --port NUMBER  the port of the local backend (default: the first free one from 4800)
  --data FILE    store the data of the local backend in this file`;

const read = () => {
  const { values } = parseArgs({
    options: { port: { type: 'string' }, data: { type: 'string' }, help: { type: 'boolean', short: 'h' } },
  });
  const port = values.port === undefined ? undefined : Number(values.port);
  if (port !== undefined && !(Number.isInteger(port) && port > 0 && port < 65_536))
    throw new Error(`"${values.port}" is not a port number.`);
  return { ...values, port };
};

/** Ends the process after `--help` and after a wrong option. */
export const readOptions = () => {
  try {
    const { help, ...options } = read();
    if (!help) return options;
    console.log(USAGE);
    process.exit(0);
  } catch (failure) {
    console.error(`${failure.message}\n${USAGE}`);
    process.exit(1);
  }
};
