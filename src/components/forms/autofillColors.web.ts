// Browsers paint a filled-in field in a colour of their own; a transition that never starts keeps ours.
const style = document.createElement('style');
style.textContent =
  ':is(input, textarea):autofill { transition: background-color 1s 100000s, color 1s 100000s; }';
document.head.append(style);

export {};
