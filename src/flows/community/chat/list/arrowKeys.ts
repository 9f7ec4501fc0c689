/** Web only: props that make the message list a single Tab stop, with arrow keys to move between messages. */
export const arrowKeys = {};
