import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { refuse } from '@backend/rest/refusal';
import { marked } from 'marked';

const FOLDER = join(__dirname, '..', 'legal');

/** Serves the product's terms and help pages as its website does. The app can show them in a frame. */
export const serveLegalPage = async (path: string) => {
  const [, name = 'index'] =
    /^\/legal\/(?:([a-z-]+)\/?)?$/.exec(path) ?? refuse('NOT_FOUND', 'No such page.');
  const text = await readFile(join(FOLDER, `${name}.md`), 'utf8').catch(() =>
    refuse('NOT_FOUND', `There is no page ${name}`),
  );
  const title = /^# (.+)/.exec(text)?.[1];
  const style = await readFile(join(FOLDER, 'style.css'), 'utf8');
  const page = `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${title}</title>
<style>${style}</style>
<body>${await marked(text)}</body>
</html>`;
  return new Response(page, { headers: { 'content-type': 'text/html; charset=utf-8' } });
};
