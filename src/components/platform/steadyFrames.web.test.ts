test('the timestamp of a frame is never earlier than the request for it', () => {
  window.requestAnimationFrame = (draw) => {
    draw(performance.now() - 400);
    return 1;
  };
  jest.isolateModules(() => require('./steadyFrames'));
  const asked = performance.now();
  const draw = jest.fn();
  window.requestAnimationFrame(draw);
  expect(draw.mock.lastCall?.[0]).toBeGreaterThanOrEqual(asked);
});
