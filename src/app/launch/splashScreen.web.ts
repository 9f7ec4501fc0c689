/** The page itself brings the opening picture (tools/web/index.html), and it stays until it is taken away. */
export const holdSplashScreen = () => {};

export const hideSplashScreen = () => {
  const splash = document.getElementById('splash');
  if (!splash) return;
  splash.style.transition = 'opacity 0.2s';
  splash.style.opacity = '0';
  setTimeout(() => splash.remove(), 200);
};
