/**
 * A busy browser shows a frame whose time lies before the moment that it was asked for. An animation that
 * begins with it would run backwards first, and a spring then flies off the screen.
 */
const { requestAnimationFrame } = window;
window.requestAnimationFrame = (draw) => {
  const asked = performance.now();
  return requestAnimationFrame.call(window, (time) => draw(Math.max(time, asked)));
};

export {};
