import { parseArgs } from 'node:util';
import { createFeedbackLink } from './handlers/accounts/feedbackLinks';
import { PUPIL } from './seed/lessons';
import { startServer } from './server/server';

const USAGE = `Options:
  --port NUMBER  the port to listen on (default: 4800)
  --data FILE    store the data in this file
  --web FOLDER   also serve a web build
  --sms-codes    print the SMS codes, and show push messages at /tray`;

const fail = (failure: Error & { code?: string; port?: number }) => {
  if (failure.code === 'EADDRINUSE')
    console.error(
      `Port ${failure.port} is in use: end the other program, or choose another port with --port.`,
    );
  else if (failure.code === 'EBUSY' || failure.code === 'EINVAL') console.error(failure.message);
  else if (failure.code?.startsWith('ERR_PARSE_ARGS')) console.error(`${failure.message}\n${USAGE}`);
  else console.error(failure);
  process.exit(1);
};

// Keep running if the process that reads the output ends first.
for (const output of [process.stdout, process.stderr]) output.on('error', () => {});

const run = async () => {
  const { values } = parseArgs({
    options: {
      port: { type: 'string', default: '4800' },
      data: { type: 'string' },
      web: { type: 'string' },
      'sms-codes': { type: 'boolean' },
    },
  });
  const { port, data, web, 'sms-codes': smsCodes } = values;
  const server = await startServer({
    port: Number(port),
    data,
    web,
    smsCodes,
    smallTalk: true,
    approvals: true,
    carriers: true,
  });
  // An error in a trigger or a socket listener is only logged and doesn't end the process, as in the real backend.
  process.on('uncaughtException', (failure) => console.error(failure));

  const end = async () => {
    await server.close();
    process.exit(0);
  };
  process.once('SIGINT', end);
  process.once('SIGTERM', end);

  console.log(`The local backend runs at ${server.address}`);
  if (!smsCodes) return;
  console.log(`Push messages to users without a visible window: ${server.address}/tray`);
  const link = createFeedbackLink(server.market.documents, PUPIL);
  console.log(`To sign in as Mia by a feedback link, open this path of the app: ${link}`);
};
run().catch(fail);
