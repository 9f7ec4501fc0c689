// Runs in the measured page before the app does.
const probe = { frames: 0, components: 0, countsComponents: false };
globalThis.probe = probe;
localStorage.setItem('live.kestrix.app.live.kestrix.played.introVideo', 'true');

// Makes the page look hidden, so that the app doesn't draw the video of a seeded show's host. That would take more of
// the main thread's time than real video does.
Object.defineProperty(document, 'hidden', { value: true });

const requestFrame = requestAnimationFrame;
globalThis.requestAnimationFrame = (callback) =>
  requestFrame((time) => {
    probe.frames += 1;
    callback(time);
  });

/** React's tags of function, class, forwardRef and memo components, and its flag for one that has rendered. */
const COMPONENTS = [0, 1, 11, 15];
const PERFORMED_WORK = 1;
const countDrawn = (fiber) => {
  if (COMPONENTS.includes(fiber.tag) && fiber.flags & PERFORMED_WORK) probe.components += 1;
  // React has skipped this branch: its children still have the flags of an earlier commit.
  if (fiber.child === fiber.alternate?.child) return;
  for (let child = fiber.child; child; child = child.sibling) countDrawn(child);
};
globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
  supportsFiber: true,
  inject: () => 1,
  onCommitFiberRoot: (_renderer, root) => probe.countsComponents && countDrawn(root.current),
};
