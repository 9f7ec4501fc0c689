/** Nothing to do: the splash screen is part of tools/web/index.html, and stays until `hideSplashScreen` removes it. */
export const holdSplashScreen = () => {};

export const hideSplashScreen = () => {
  const splash = document.getElementById('splash');
  if (!splash) return;
  splash.style.transition = 'opacity 0.2s';
  splash.style.opacity = '0';
  setTimeout(() => splash.remove(), 200);
};
