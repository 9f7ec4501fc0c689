// Runs in the measured page before the app does.
const probe = { frames: 0, components: 0, countsComponents: false };
globalThis.probe = probe;
localStorage.setItem('live.kestrix.app.live.kestrix.played.introVideo', 'true');

// The drawn host of a seeded show stands still in a hidden page. Real video costs the main thread as little.
Object.defineProperty(document, 'hidden', { value: true });

const requestFrame = requestAnimationFrame;
globalThis.requestAnimationFrame = (callback) =>
  requestFrame((time) => {
    probe.frames += 1;
    callback(time);
  });

/** React's tags of function, class, forwardRef and memo components, and its flag for one that was drawn. */
const COMPONENTS = [0, 1, 11, 15];
const PERFORMED_WORK = 1;
const countDrawn = (fiber) => {
  if (COMPONENTS.includes(fiber.tag) && fiber.flags & PERFORMED_WORK) probe.components += 1;
  // A skipped branch keeps its children, with the flags of an earlier commit.
  if (fiber.child === fiber.alternate?.child) return;
  for (let child = fiber.child; child; child = child.sibling) countDrawn(child);
};
globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
  supportsFiber: true,
  inject: () => 1,
  onCommitFiberRoot: (_renderer, root) => probe.countsComponents && countDrawn(root.current),
};
