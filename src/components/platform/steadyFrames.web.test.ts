test('no frame is older than the wish for it', () => {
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
