import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { refuse } from '@backend/rest/refusal';
import { isLocalOrigin } from '@backend/server/callers';

const STYLE = join(__dirname, 'style.css');

const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
export const escapeHtml = (text: string) => text.replace(/[&<>"]/g, (character) => entities[character] ?? '');

/** A page of another company, as this machine plays it. What stands in the body is HTML. */
export const drawPage = async (title: string, body: string) =>
  new Response(
    `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>${await readFile(STYLE, 'utf8')}</style>
<form method="post">
<h1>${title}</h1>
${body}
</form>
</html>`,
    { headers: { 'content-type': 'text/html; charset=utf-8' } },
  );

export const drawChoice = (value: string, name: string, note: string) =>
  `<button name="chosen" value="${value}"><i>${name[0]}</i><b>${name}</b>${note}</button>`;

export const cancelButton = '<button class="quiet">Cancel</button>';

/** Which of the page's choices was pressed; null for "Cancel". */
export const readChoice = async (request: Request) => new URLSearchParams(await request.text()).get('chosen');

/** The proof goes to the app alone, never to a page elsewhere. */
export const requireReturnAddress = ({ url }: Request) => {
  const address = new URL(url).searchParams.get('redirect_uri');
  if (address && URL.canParse(address)) {
    const { origin, protocol } = new URL(address);
    if (protocol === 'kestrix:' || isLocalOrigin(origin)) return address;
  }
  return refuse('INVALID_ARGUMENT', 'The way back must lead to the app.');
};

/** Leads back to the app, with the answer to the question that it asked. */
export const answerApp = (request: Request, answer: Record<string, string>, mark: '#' | '?' = '#') => {
  const state = new URL(request.url).searchParams.get('state') ?? '';
  const location = requireReturnAddress(request) + mark + new URLSearchParams({ state, ...answer });
  return new Response(null, { status: 303, headers: { location } });
};
