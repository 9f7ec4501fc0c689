import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { readFile, writeFile } from 'node:fs/promises';
import { type AddressInfo, connect, createServer } from 'node:net';
import { join } from 'node:path';
import { until } from './until';

/** Sends a WebDriver command, under the name that Firefox has for it, and resolves to the result. */
export type SendCommand = (command: string, parameters?: object) => Promise<unknown>;

const running = new Set<ChildProcess>();
const end = async (program: ChildProcess) => {
  const { pid, exitCode, signalCode } = program;
  if (!running.delete(program) || !pid) return;
  const ended = exitCode ?? signalCode ?? once(program, 'exit');
  try {
    // Kill the whole process group, because the browser's windows are separate processes.
    process.kill(-pid, 'SIGKILL');
  } catch {
    // The processes have ended already.
  }
  await ended;
};
/** Ends all browsers that the tests have started. This also runs on exit, so that a failure leaves none running. */
export const endBrowsers = () => Promise.all([...running].reverse().map(end));
process.once('exit', endBrowsers);
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.once(signal, () => process.exit(1));

const start = (program: string, args: string[], env: Record<string, string> = {}) => {
  const child = spawn(program, args, {
    detached: true,
    env: { ...process.env, ...env },
    stdio: ['ignore', 'ignore', 'ignore', 'pipe'],
  });
  running.add(child);
  return child;
};

const freePort = async () => {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  server.close();
  await once(server, 'close');
  return port;
};

const routes: Record<string, [method: string, path: string]> = {
  Navigate: ['POST', '/url'],
  Back: ['POST', '/back'],
  ExecuteScript: ['POST', '/execute/sync'],
  PerformActions: ['POST', '/actions'],
  TakeScreenshot: ['GET', '/screenshot'],
};

/** Starts WebKit, the engine of Safari. It needs a display, so Xvfb provides a virtual one. */
const startWebKit = async (): Promise<SendCommand> => {
  const screen = start('Xvfb', ['-displayfd', '3', '-screen', '0', '1600x1000x24', '-nolisten', 'tcp']);
  const [display] = await once(screen.stdio[3] as NodeJS.ReadableStream, 'data');
  const port = await freePort();
  start('WebKitWebDriver', [`--port=${port}`], {
    DISPLAY: `:${String(display).trim()}`,
    // In other locales, the parts of date and time fields have another order.
    LC_ALL: 'C.UTF-8',
    // With an emulated graphics card, WebKit sometimes crashes while it paints.
    WEBKIT_SKIA_ENABLE_CPU_RENDERING: '1',
    // WebKit's sandbox doesn't start for root.
    ...(process.getuid?.() === 0 && { WEBKIT_DISABLE_SANDBOX_THIS_IS_DANGEROUS: '1' }),
  });
  const send = async (method: string, path: string, body?: object) => {
    const response = await fetch(`http://127.0.0.1:${port}${path}`, {
      method,
      body: body && JSON.stringify(body),
    });
    const { value } = await response.json();
    if (!response.ok) throw new Error(`${value.error}: ${value.message}`);
    return value;
  };
  await until('the WebKit driver to respond', () => send('GET', '/status').catch(() => undefined));
  const { sessionId } = await send('POST', '/session', {
    capabilities: { alwaysMatch: { unhandledPromptBehavior: 'accept' } },
  });
  return (command, parameters = {}) => {
    const [method, path] = routes[command] ?? [];
    if (!method) throw new Error(`The WebDriver command ${command} has no route`);
    return send(method, `/session/${sessionId}${path}`, method === 'POST' ? parameters : undefined);
  };
};

/** Starts Firefox. It takes the same commands over a socket, where each message begins with its length. */
const startFirefox = async (folder: string): Promise<SendCommand> => {
  await writeFile(join(folder, 'user.js'), 'user_pref("marionette.port", 0);');
  start('firefox-esr', ['--headless', '--marionette', '--no-remote', '--profile', folder]);
  const portFile = join(folder, 'MarionetteActivePort');
  const port = await until(
    'Firefox to start',
    async () => Number(await readFile(portFile, 'utf8').catch(() => '')) || undefined,
  );
  const socket = connect(port, '127.0.0.1');
  const callbacks: ((
    failure: { error: string; message: string } | null,
    result: { value: unknown },
  ) => void)[] = [];
  let unread = Buffer.alloc(0);
  socket.on('data', (data) => {
    unread = Buffer.concat([unread, data]);
    for (;;) {
      const begin = unread.indexOf(':') + 1;
      const finish = begin + Number.parseInt(unread.toString('latin1', 0, begin), 10);
      if (!begin || unread.length < finish) return;
      const message = JSON.parse(unread.toString('utf8', begin, finish));
      unread = unread.subarray(finish);
      // The first message is a greeting.
      if (Array.isArray(message)) callbacks[message[1]]?.(message[2], message[3]);
    }
  });
  const ended = once(socket, 'close').then(() => Promise.reject(new Error('Firefox has ended')));
  ended.catch(() => {});
  const sendCommand: SendCommand = (command, parameters = {}) => {
    const response = new Promise((resolve, reject) => {
      const id = callbacks.push((failure, result) =>
        failure ? reject(new Error(`${failure.error}: ${failure.message}`)) : resolve(result.value),
      );
      const message = JSON.stringify([0, id - 1, `WebDriver:${command}`, parameters]);
      socket.write(`${Buffer.byteLength(message)}:${message}`);
    });
    return Promise.race([response, ended]);
  };
  await sendCommand('NewSession', { unhandledPromptBehavior: 'accept' });
  return sendCommand;
};

export const browsers = {
  WebKit: {
    programs: ['/usr/bin/WebKitWebDriver', '/usr/bin/Xvfb'],
    start: startWebKit,
    /** How to type into date and time fields, as date-fns formats. In WebKit, Tab (\uE004) leads to the next part. */
    keys: { date: 'MM\uE004dd\uE004yyyy', time: 'HH\uE004mm' },
  },
  Firefox: {
    programs: ['/usr/bin/firefox-esr'],
    start: startFirefox,
    keys: { date: 'MMddyyyy', time: 'hhmmaa' },
  },
};
