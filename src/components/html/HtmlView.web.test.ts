import { act, createElement, type ReactNode } from 'react';
import { HtmlView } from './HtmlView';

interface Dom {
  createRoot(place: Element): { render(content: ReactNode): void };
}
const { createRoot } = jest.requireActual<Dom>('react-dom/client');
Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });

test('a translated description can be expanded and shortened again', () => {
  const place = document.body.appendChild(document.createElement('div'));
  const root = createRoot(place);
  const short = '<p>Made of <b>oak</b>, ...</p>';
  const whole = '<p>Made of <b>oak</b>, <i>brass</i> and patience.</p>';
  for (const [html, shown] of [
    [short, 'Made of oak, ...'],
    [whole, 'Made of oak, brass and patience.'],
    [short, 'Made of oak, ...'],
  ] as const) {
    act(() => root.render(createElement(HtmlView, { html })));
    expect(place.textContent).toBe(shown);
    const texts = document.createTreeWalker(place, NodeFilter.SHOW_TEXT);
    const originals: Text[] = [];
    while (texts.nextNode()) originals.push(texts.currentNode as Text);
    for (const text of originals) {
      const translation = document.createElement('font');
      translation.textContent = text.data;
      text.replaceWith(translation);
    }
  }
});
