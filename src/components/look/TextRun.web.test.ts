import { act, createElement, Fragment, type ReactNode } from 'react';
import { Typography } from './Typography';

interface Dom {
  createRoot(place: Element): { render(content: ReactNode): void };
}
const { createRoot } = jest.requireActual<Dom>('react-dom/client');
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

const price = (text: string) => createElement(Typography.Text, { key: 'price', bold: true }, text);

// The "translations" have the same words, so that the test can compare them.
test.each<[string, (text: Text) => void]>([
  ['replaces texts', (text) => text.replaceWith(text.data)],
  [
    'replaces texts by elements',
    (text) => {
      const translation = document.createElement('font');
      translation.textContent = text.data;
      text.replaceWith(translation);
    },
  ],
  ['joins texts', (text) => text.parentElement?.normalize()],
])('a text can change while a browser %s to translate them', (_how, translate) => {
  const place = document.body.appendChild(document.createElement('div'));
  const root = createRoot(place);
  for (const [parts, shown] of [
    [['Bid ', 21, false, ' now'], 'Bid 21 now'],
    [['Bid ', 22, false, ' now'], 'Bid 22 now'],
    [['Bid ', 22, ' or more', ' now'], 'Bid 22 or more now'],
    [['Bid ', price('$23'), ' or more', ' now'], 'Bid $23 or more now'],
    [['Bid ', price('$24'), false, ' soon'], 'Bid $24 soon'],
    [
      ['Bid ', createElement(Fragment, { key: 'price' }, '$', 25, price(' or more')), ' now'],
      'Bid $25 or more now',
    ],
    [['Bid ', createElement(Fragment, { key: 'price' }, '$', 26), ' now'], 'Bid $26 now'],
    [['Bid ', false, false, ' now'], 'Bid  now'],
  ] satisfies [ReactNode, string][]) {
    act(() => root.render(createElement(Typography.Text, null, parts)));
    expect(place.textContent).toBe(shown);
    const texts = document.createTreeWalker(place, NodeFilter.SHOW_TEXT);
    const originals: Text[] = [];
    while (texts.nextNode()) originals.push(texts.currentNode as Text);
    originals.forEach(translate);
  }
});
