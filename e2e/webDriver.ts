import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { readFile, writeFile } from 'node:fs/promises';
import { type AddressInfo, connect, createServer } from 'node:net';
import { join } from 'node:path';
import { until } from './until';

/** Carries out a command of the WebDriver standard, by the name that Firefox has for it. */
export type Ask = (command: string, parameters?: object) => Promise<unknown>;

const running = new Set<ChildProcess>();
const end = async (program: ChildProcess) => {
  const { pid, exitCode, signalCode } = program;
  if (!running.delete(program) || !pid) return;
  const ended = exitCode ?? signalCode ?? once(program, 'exit');
  try {
    // The windows are processes of their own, in the same group.
    process.kill(-pid, 'SIGKILL');
  } catch {
    // Nothing of it is left.
  }
  await ended;
};
/** Also after a failure: nothing may be left running. */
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
  ExecuteScript: ['POST', '/execute/sync'],
  PerformActions: ['POST', '/actions'],
  TakeScreenshot: ['GET', '/screenshot'],
};

/** The engine of Safari. It needs a screen. */
const startWebKit = async (): Promise<Ask> => {
  const screen = start('Xvfb', ['-displayfd', '3', '-screen', '0', '1600x1000x24', '-nolisten', 'tcp']);
  const [display] = await once(screen.stdio[3] as NodeJS.ReadableStream, 'data');
  const port = await freePort();
  start('WebKitWebDriver', [`--port=${port}`], {
    DISPLAY: `:${String(display).trim()}`,
    // Elsewhere the parts of a day and a time come in another order.
    LC_ALL: 'C.UTF-8',
    // Now and then it crashes where it paints through a graphics card that is only simulated.
    WEBKIT_SKIA_ENABLE_CPU_RENDERING: '1',
    // Its sandbox doesn't start for root.
    ...(process.getuid?.() === 0 && { WEBKIT_DISABLE_SANDBOX_THIS_IS_DANGEROUS: '1' }),
  });
  const send = async (method: string, path: string, body?: object) => {
    const answer = await fetch(`http://127.0.0.1:${port}${path}`, {
      method,
      body: body && JSON.stringify(body),
    });
    const { value } = await answer.json();
    if (!answer.ok) throw new Error(`${value.error}: ${value.message}`);
    return value;
  };
  await until('the driver of WebKit', () => send('GET', '/status').catch(() => undefined));
  const { sessionId } = await send('POST', '/session', {
    capabilities: { alwaysMatch: { unhandledPromptBehavior: 'accept' } },
  });
  return (command, parameters = {}) => {
    const [method, path] = routes[command] ?? [];
    if (!method) throw new Error(`${command} has no route`);
    return send(method, `/session/${sessionId}${path}`, method === 'POST' ? parameters : undefined);
  };
};

/** Takes the same commands over a socket, each message with its length before it. */
const startFirefox = async (folder: string): Promise<Ask> => {
  await writeFile(join(folder, 'user.js'), 'user_pref("marionette.port", 0);');
  start('firefox-esr', ['--headless', '--marionette', '--no-remote', '--profile', folder]);
  const portFile = join(folder, 'MarionetteActivePort');
  const port = await until(
    'Firefox',
    async () => Number(await readFile(portFile, 'utf8').catch(() => '')) || undefined,
  );
  const socket = connect(port, '127.0.0.1');
  const answers: ((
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
      if (Array.isArray(message)) answers[message[1]]?.(message[2], message[3]);
    }
  });
  const ended = once(socket, 'close').then(() => Promise.reject(new Error('Firefox has ended')));
  ended.catch(() => {});
  const ask: Ask = (command, parameters = {}) => {
    const answer = new Promise((resolve, reject) => {
      const id = answers.push((failure, result) =>
        failure ? reject(new Error(`${failure.error}: ${failure.message}`)) : resolve(result.value),
      );
      const message = JSON.stringify([0, id - 1, `WebDriver:${command}`, parameters]);
      socket.write(`${Buffer.byteLength(message)}:${message}`);
    });
    return Promise.race([answer, ended]);
  };
  await ask('NewSession', { unhandledPromptBehavior: 'accept' });
  return ask;
};

export const browsers = {
  WebKit: {
    programs: ['/usr/bin/WebKitWebDriver', '/usr/bin/Xvfb'],
    start: startWebKit,
    /** What to type into the fields for a day and a time: here Tab leads from part to part. */
    keys: { date: 'MM\uE004dd\uE004yyyy', time: 'HH\uE004mm' },
  },
  Firefox: {
    programs: ['/usr/bin/firefox-esr'],
    start: startFirefox,
    keys: { date: 'MMddyyyy', time: 'hhmmaa' },
  },
};
