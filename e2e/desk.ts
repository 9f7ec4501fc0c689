import { writeFile } from 'node:fs/promises';
import { until } from './until';
import type { Ask } from './webDriver';

/** The key's name in WebDriver. */
const CONTROL = '\uE009';

type Point = [x: number, y: number];

/**
 * Where to press the latest element with this name or text, unless something covers it or it takes no press yet.
 * Near the left edge, where a date begins.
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

/** The first call may still belong to the frame that is on view. */
const NEXT_FRAME = 'return new Promise((go) => requestAnimationFrame(() => requestAnimationFrame(go)));';

/** Somebody with a mouse and a keyboard, in any browser that knows WebDriver. */
export const sitDown = (ask: Ask) => {
  const run = <Result>(script: string, ...args: unknown[]) =>
    ask('ExecuteScript', { script, args }) as Promise<Result>;
  const find = async (name: string) => (await run<Point | null>(FIND, name)) ?? undefined;
  const act = (type: 'key' | 'pointer', actions: object[]) =>
    ask('PerformActions', { actions: [{ type, id: type, actions }] });
  return {
    run,
    open: (address: string) => ask('Navigate', { url: address }),
    see: (name: string) => until(`"${name}"`, () => find(name)),
    /** Waits for what the script finds in the page. */
    shows: <Result>(what: string, script: string) =>
      until(what, async () => (await run<Result | null>(script)) || undefined),
    /** Waits until it rests from one frame to the next: what slides in would be missed. */
    press: async (name: string) => {
      const [x, y] = await until(`"${name}" to press`, async () => {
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
    /** "a" marks everything in the field, "v" pastes. */
    pressWithControl: (value: string) =>
      act('key', [
        { type: 'keyDown', value: CONTROL },
        { type: 'keyDown', value },
        { type: 'keyUp', value },
        { type: 'keyUp', value: CONTROL },
      ]),
    takePicture: async (file: string) => writeFile(file, String(await ask('TakeScreenshot')), 'base64'),
  };
};
