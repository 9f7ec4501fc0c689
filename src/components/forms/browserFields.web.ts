// Browsers change the colours of autofilled fields; a transition that never starts keeps ours.
// iPhones centre the text of date and time fields, which the second rule prevents.
const style = document.createElement('style');
style.textContent = `
  :is(input, textarea):autofill { transition: background-color 1s 100000s, color 1s 100000s; }
  ::-webkit-date-and-time-value { text-align: inherit; }`;
document.head.append(style);

// iPhones zoom in when a field with small text gets the focus, and don't zoom out again. `maximum-scale` prevents that,
// but not zooming by hand.
const viewport = document.querySelector('meta[name="viewport"]');
if (viewport && /iPad|iPhone|iPod/.test(navigator.userAgent))
  viewport.setAttribute('content', `${viewport.getAttribute('content')}, maximum-scale=1`);

export {};
