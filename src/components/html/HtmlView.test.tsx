import { fireEvent, render, screen } from '@testing-library/react-native';
import { openWebPage } from '@/components/platform/openWebPage';
import { HtmlView } from './HtmlView';
import { markdownToHtml } from './markdownToHtml';
import { plainDescription } from './plainDescription';

jest.mock('@/components/platform/openWebPage', () => ({ openWebPage: jest.fn(async () => {}) }));

const words = () => {
  const textIn = (node: unknown): string => {
    if (typeof node === 'string') return node;
    if (Array.isArray(node)) return node.map(textIn).join('');
    const { type, children } = (node ?? {}) as { type?: string; children?: unknown };
    const text = textIn(children ?? []);
    return type === 'View' && text ? `${text}|` : text;
  };
  return textIn(screen.toJSON()).replace(/\|+/g, '|');
};

test('shows what a seller wrote, and runs nothing of it', () => {
  const html = `<p onclick="steal()">Clay &amp; <b>glaze</b><script>steal('<p>')</script></p><style>p{}</style>
    <ul><li>one<li>two</ul><iframe src="x">in</iframe><table><tr><td>7</td><td>40</td></tr></table><img src="javascript:steal()">`;
  render(<HtmlView html={html} />);
  expect(words()).toBe('Clay & glaze•one|•two|7|40|');
  expect(JSON.stringify(screen.toJSON())).not.toMatch(/steal|javascript/);
});

test('every entity of HTML reads as its character, and an unknown one as written', () => {
  const html = '<p>Jalape&ntilde;o, 5&euro; &#8594; &#x1F336; &lt;b&gt; &constructor;</p>';
  render(<HtmlView html={html} />);
  expect(words()).toContain('Jalapeño, 5€ → 🌶 <b> &constructor;');
});

test('markup that was cut off still shows its words', () => {
  render(<HtmlView html="<div><p>Half a <b>sentence..." />);
  expect(screen.getByText(/Half a/)).toBeTruthy();
  expect(words()).toContain('Half a sentence...');
});

test('short notes know emphasis and links, and keep the signs of HTML as signs', () => {
  render(<HtmlView html={markdownToHtml('Only **$5** for <b>, see [how](https://help.test/a?b=1&c=2)')} />);
  expect(words()).toBe('Only $5 for <b>, see how|');
  fireEvent.press(screen.getByText('how'));
  expect(openWebPage).toHaveBeenCalledWith('https://help.test/a?b=1&c=2');
});

test.each(['<', '<p '])('a product page does not freeze over a description that repeats "%s"', (text) => {
  expect(plainDescription(`<p>Clay</p>${text.repeat(300_000)}`)).toMatch(/^Clay/);
});
