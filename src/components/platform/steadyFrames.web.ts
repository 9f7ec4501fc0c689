/**
 * In a busy browser, a frame's timestamp may be earlier than the request for that frame. An animation that starts with
 * it would first run backwards, and a spring would then fly off the screen.
 */
const { requestAnimationFrame } = window;
window.requestAnimationFrame = (draw) => {
  const requestedAt = performance.now();
  return requestAnimationFrame.call(window, (time) => draw(Math.max(time, requestedAt)));
};

export {};
