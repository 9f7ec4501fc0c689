const stop = (click: MouseEvent) => {
  click.stopPropagation();
  click.preventDefault();
};

/** To be called when a drag ends: a browser reports a click on the element that the mouse has dragged. */
export const ignoreClickAfterDrag = () => {
  window.addEventListener('click', stop, true);
  setTimeout(() => window.removeEventListener('click', stop, true));
};
