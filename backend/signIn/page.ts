import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { refuse } from '@backend/rest/refusal';
import { isLocalOrigin } from '@backend/server/callers';

const STYLE = join(__dirname, 'style.css');

const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
export const escapeHtml = (text: string) => text.replace(/[&<>"]/g, (character) => entities[character] ?? '');

/** A page that stands in for another company's. `title` and `body` are HTML: escape the texts in them. */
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

/** Returns the value of the choice that was pressed; null for "Cancel". */
export const readChoice = async (request: Request) => new URLSearchParams(await request.text()).get('chosen');

/** Returns the URL to redirect to. It must lead to the app or to this machine, as no other site may get the proof. */
export const requireReturnAddress = ({ url }: Request) => {
  const address = new URL(url).searchParams.get('redirect_uri');
  if (address && URL.canParse(address)) {
    const { origin, protocol } = new URL(address);
    if (protocol === 'kestrix:' || isLocalOrigin(origin)) return address;
  }
  return refuse('INVALID_ARGUMENT', 'The way back must lead to the app.');
};

/** Redirects to the app with the result. */
export const redirectToApp = (request: Request, result: Record<string, string>, mark: '#' | '?' = '#') => {
  const state = new URL(request.url).searchParams.get('state') ?? '';
  const location = requireReturnAddress(request) + mark + new URLSearchParams({ state, ...result });
  return new Response(null, { status: 303, headers: { location } });
};
