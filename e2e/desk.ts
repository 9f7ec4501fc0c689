import { writeFile } from 'node:fs/promises';
import { until } from './until';
import type { SendCommand } from './webDriver';

/** WebDriver's code for the Control key. */
const CONTROL = '\uE009';

type Point = [x: number, y: number];

/**
 * Returns where to press the last element with this name or text that is neither covered nor disabled, or null.
 * The point is near the left edge: a press there selects the first part of a date field.
 */
const FIND = `
  const words = JSON.stringify(arguments[0]);
  const names = ['@aria-label', '@placeholder', '@data-testid', 'normalize-space(text())'];
  const path = '//body//*[' + names.map((name) => name + '=' + words).join(' or ') + ']';
  const found = document.evaluate(path, document, null, XPathResult.ORDERED_NODE_SNAPSHOT_TYPE);
  for (let i = found.snapshotLength - 1; i >= 0; i--) {
    const element = found.snapshotItem(i);
    const { x, y, width, height } = element.getBoundingClientRect();
    const point = [Math.round(x + Math.min(width / 2, 20)), Math.round(y + height / 2)];
    const isDisabled = element.closest(':disabled, [aria-disabled=true]');
    if (!isDisabled && element.contains(document.elementFromPoint(...point))) return point;
  }
  return null;`;

/** Waits for two animation frames, because the first callback may still belong to the current frame. */
const NEXT_FRAME = 'return new Promise((go) => requestAnimationFrame(() => requestAnimationFrame(go)));';

/** Operates a browser by mouse and keyboard through WebDriver. */
export const controlBrowser = (sendCommand: SendCommand) => {
  const run = <Result>(script: string, ...args: unknown[]) =>
    sendCommand('ExecuteScript', { script, args }) as Promise<Result>;
  const find = async (name: string) => (await run<Point | null>(FIND, name)) ?? undefined;
  const act = (type: 'key' | 'pointer', actions: object[]) =>
    sendCommand('PerformActions', { actions: [{ type, id: type, actions }] });
  return {
    run,
    open: (address: string) => sendCommand('Navigate', { url: address }),
    goBack: () => sendCommand('Back'),
    see: (name: string) => until(`"${name}"`, () => find(name)),
    /** Runs the script in the page until it returns something truthy, and resolves to that. */
    shows: <Result>(what: string, script: string) =>
      until(what, async () => (await run<Result | null>(script)) || undefined),
    /** Presses the element once it has stopped moving: a click would miss it while it slides in. */
    press: async (name: string) => {
      const [x, y] = await until(`"${name}" to become clickable`, async () => {
        const before = await find(name);
        if (before) await run(NEXT_FRAME);
        const point = before && (await find(name));
        return String(point) === String(before) ? point : undefined;
      });
      await act('pointer', [
        { type: 'pointerMove', x, y },
        { type: 'pointerDown', button: 0 },
        { type: 'pointerUp', button: 0 },
      ]);
    },
    type: (text: string) =>
      act(
        'key',
        [...text].flatMap((value) => [
          { type: 'keyDown', value },
          { type: 'keyUp', value },
        ]),
      ),
    /** "a" selects everything in the field, "v" pastes. */
    pressWithControl: (value: string) =>
      act('key', [
        { type: 'keyDown', value: CONTROL },
        { type: 'keyDown', value },
        { type: 'keyUp', value },
        { type: 'keyUp', value: CONTROL },
      ]),
    takePicture: async (file: string) =>
      writeFile(file, String(await sendCommand('TakeScreenshot')), 'base64'),
  };
};
