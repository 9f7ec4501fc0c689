import { fireEvent, render, screen } from '@testing-library/react-native';
import { openWebPage } from '@/components/platform/openWebPage';
import { HtmlView } from './HtmlView';
import { markdownToHtml } from './markdownToHtml';
import { parseHtml } from './parseHtml';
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

test('HTML from a seller is shown without running any of its scripts', () => {
  const html = `<p onclick="steal()">Clay &amp; <b>glaze</b><script>steal('<p>')</script></p><style>p{}</style>
    <ul><li>one<li>two</ul><iframe src="x">in</iframe><table><tr><td>7</td><td>40</td></tr></table><img src="javascript:steal()">`;
  render(<HtmlView html={html} />);
  expect(words()).toBe('Clay & glaze•one|•two|7|40|');
  expect(JSON.stringify(screen.toJSON())).not.toMatch(/steal|javascript/);
});

test('HTML entities are shown as their characters, and unknown ones as written', () => {
  const html = '<p>Jalape&ntilde;o, 5&euro; &#8594; &#x1F336; &lt;b&gt; &constructor;</p>';
  render(<HtmlView html={html} />);
  expect(words()).toContain('Jalapeño, 5€ → 🌶 <b> &constructor;');
});

test('HTML that was cut off still shows its text', () => {
  render(<HtmlView html="<div><p>Half a <b>sentence..." />);
  expect(screen.getByText(/Half a/)).toBeTruthy();
  expect(words()).toContain('Half a sentence...');
});

test('Markdown supports bold text and links, and shows HTML tags as plain text', () => {
  render(<HtmlView html={markdownToHtml('Only **$5** for <b>, see [how](https://help.test/a?b=1&c=2)')} />);
  expect(words()).toBe('Only $5 for <b>, see how|');
  fireEvent.press(screen.getByText('how'));
  expect(openWebPage).toHaveBeenCalledWith('https://help.test/a?b=1&c=2');
});

test('a description that is null is empty', () => expect(plainDescription(null)).toBe(''));

test.each([
  ['many "<"', '<'.repeat(200_000)],
  ['many unfinished tags', '<p '.repeat(200_000)],
  ['many unfinished comments', '<!--'.repeat(200_000)],
  ['many nested tags', '<b>'.repeat(200_000) + '</i>'.repeat(200_000)],
  ['a very long tag name', `<${'a'.repeat(200_000)}`],
])('a description with %s does not freeze the product page', (_, rest) => {
  const description = `<p>Clay</p>${rest}`;
  const start = performance.now();
  expect(plainDescription(description)).toMatch(/^Clay/);
  expect(parseHtml(description)[0]).toMatchObject({ tag: 'p', children: ['Clay'] });
  // Jest can't interrupt synchronous code, so the test measures the time itself. A search in quadratic time takes far
  // longer.
  expect(performance.now() - start).toBeLessThan(5000);
});

test.each(['<!-->', '<!--->', '<!-- a --!>', '<!-- a -->', '<style><!-- a</style>'])(
  'the text after the comment %s is shown',
  (comment) => {
    expect(parseHtml(`<p>Mug</p>${comment}<p>Thrown</p>`)).toHaveLength(2);
  },
);
