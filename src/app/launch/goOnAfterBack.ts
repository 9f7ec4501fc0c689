/**
 * Safari restores a page with Back, but may have dropped a message that was under way when the user left it. React's
 * scheduler waits for its own message before it sends another, so the page would never update again. This sends one.
 */
const { MessageChannel } = window;
window.MessageChannel = class extends MessageChannel {
  constructor() {
    super();
    window.addEventListener('pageshow', ({ persisted }) => persisted && this.port2.postMessage(null));
  }
};
// The scheduler creates its channel when it loads. All other channels stay as they are.
require('scheduler');
window.MessageChannel = MessageChannel;

export {};
