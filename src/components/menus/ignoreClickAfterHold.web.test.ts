import { ignoreClickAfterHold } from './ignoreClickAfterHold';

ignoreClickAfterHold();
document.body.innerHTML = `
  <button id="tile"><img id="picture"><span id="name">Vase</span></button>
  <div id="room"><p id="text"></p><div id="menu"><button id="item"><b id="word">Report</b></button></div></div>`;
const at = (id: string) => document.getElementById(id) as HTMLElement;

const touch = (type: string, target: HTMLElement, timeStamp: number) => {
  const event = new Event(type, { bubbles: true, cancelable: true });
  Object.defineProperties(event, {
    timeStamp: { value: timeStamp },
    changedTouches: { value: [{ clientX: 0, clientY: 0 }] },
  });
  target.dispatchEvent(event);
  return event;
};

test.each([
  ['another part of the same button is a click', 'picture', 'name', 400, true],
  ['the same place of a page is a click', 'text', 'text', 400, true],
  ['a menu that has opened over a button is no click', 'picture', 'word', 400, false],
  ['a menu that has opened over the room around it is no click', 'room', 'item', 400, false],
  ['another button after a short press is a click', 'picture', 'word', 200, true],
])('lifting the finger over %s', (_name, start, end, held, clicks) => {
  document.elementFromPoint = () => at(end);
  touch('touchstart', at(start), 1000);
  expect(touch('touchend', at(start), 1000 + held).defaultPrevented).toBe(!clicks);
});
