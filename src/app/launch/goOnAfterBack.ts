/**
 * Safari keeps a page that the user leaves, and Back restores it without the messages and scripts that were under way.
 * React's scheduler would wait for its message for ever, and a page that was still loading would stay empty.
 */

const { port1, port2 } = new MessageChannel();
const waiting: (() => void)[] = [];
port1.onmessage = () => waiting.shift()?.();
const wake = () => port2.postMessage(null);

/** React's scheduler uses this, if it exists, instead of a message channel of its own. */
const setImmediate = (task: () => void) => {
  waiting.push(task);
  wake();
};
Object.assign(window, { setImmediate });

window.addEventListener('pageshow', ({ persisted }) => {
  if (!persisted) return;
  waiting.forEach(wake);
  // The bundler removes each of its scripts that has loaded, and would wait for the dropped ones for two minutes. After
  // an error, the app loads them again.
  for (const script of document.querySelectorAll('script[data-rspack]'))
    script.dispatchEvent(new Event('error'));
});
