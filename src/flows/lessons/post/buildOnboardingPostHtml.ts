import { escapeHtml, FilterXSS, getDefaultWhiteList } from 'xss';

export interface Article {
  title: string;
  /** HTML, as is the content. */
  summary: string;
  content: string;
}

const onboardingPostContentStyleText = `
body { margin: 0; font: 16px/1.55 system-ui, sans-serif; color: #262626; background: #fff; }
.main { max-width: 42rem; margin: 0 auto; padding: 16px 20px 32px; overflow-wrap: anywhere; }
h1 { margin: 0 0 12px; font-size: 1.6rem; line-height: 1.2; letter-spacing: -0.02em; }
h2 { margin: 24px 0 4px; font-size: 1.1rem; }
blockquote { margin: 0 0 20px; padding-left: 14px; border-left: 3px solid #794cf5; }
p { margin: 6px 0; }
a { color: #5b2fd6; }
img, video { max-width: 100%; height: auto; border-radius: 10px; }
`;

const markupOnly = new FilterXSS({
  whiteList: Object.fromEntries(
    Object.entries(getDefaultWhiteList()).map(([tag, attributes = []]) => [tag, [...attributes, 'style']]),
  ),
  stripIgnoreTag: true,
  stripIgnoreTagBody: ['script', 'style'],
});

/** An HTML page with the article. It may open in the app's own origin, so all scripts are removed and blocked. */
export const buildOnboardingPostHtml = ({ title, summary, content }: Article) => {
  const body = markupOnly
    .process(content)
    // Phones show a video's first image only if its URL names a start time.
    .replace(/(<video [^>]*?\bsrc="[^"#]+)"/g, '$1#t=0.1"')
    .replace('<video ', '<video preload="metadata" controls ');
  return [
    '<!DOCTYPE html><html lang="en"><head>',
    `<title>${escapeHtml(title)}</title>`,
    '<meta charset="UTF-8">',
    `<meta http-equiv="Content-Security-Policy" content="script-src 'none'">`,
    '<meta name="viewport" content="width=device-width, initial-scale=1, minimum-scale=1, maximum-scale=1.00001, viewport-fit=cover">',
    '<base target="_blank">',
    `<style type="text/css">${onboardingPostContentStyleText}</style>`,
    `</head><body><div class="main"><h1>${escapeHtml(title)}</h1>`,
    `<blockquote style="color:#777;">${markupOnly.process(summary)}</blockquote>`,
    `${body}</div></body></html>`,
  ].join('');
};
