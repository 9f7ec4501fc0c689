import { createWindowTurns } from './createWindowTurns';
import { sleep } from './sleep';

test('if two windows side by side both have the focus, the one that the user clicks gets its turn', async () => {
  jest.spyOn(document, 'hasFocus').mockReturnValue(true);
  const clock = jest.spyOn(Date, 'now');
  const turns = { left: createWindowTurns(), right: createWindowTurns() };
  let holder: keyof typeof turns = 'left';
  const take = (next: keyof typeof turns) => {
    const previous = holder;
    holder = next;
    void turns[previous]().then(() => take(previous));
  };
  take('right');
  await sleep(10);
  for (const pressed of ['left', 'right', 'left']) {
    clock.mockReturnValue(Date.now() + 60_000);
    window.dispatchEvent(new Event('pointerdown'));
    await sleep(10);
    expect(holder).toBe(pressed);
  }
});
