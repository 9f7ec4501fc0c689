const stop = (click: MouseEvent) => {
  click.stopPropagation();
  click.preventDefault();
};

/** A browser reports a click on whatever the mouse was dragged by; called as the drag ends. */
export const ignoreClickAfterDrag = () => {
  window.addEventListener('click', stop, true);
  setTimeout(() => window.removeEventListener('click', stop, true));
};
