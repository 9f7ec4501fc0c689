import type { Parameter } from '@/api/operation';
import { isId } from '@/wire/paths';
import { isMap } from '@/wire/values';
import { badRequest, refuse } from './refusal';
import type { Route } from './routes';

export const decodeText = (encoded: string) => {
  try {
    return decodeURIComponent(encoded);
  } catch {
    return refuse('INVALID_ARGUMENT', 'The address holds a broken escape.');
  }
};

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
};

const refuseBody = () => refuse('INVALID_ARGUMENT', 'The body is not a JSON record.');

const readBody = async (request: Request) => {
  const text = await request.text();
  const body = text ? parse(text) : undefined;
  if (text && typeof body !== 'object') refuseBody();
  return body;
};

/** Reads the body of a request to a service outside the REST API. Its fields aren't checked against `Body`. */
export const readRecord = async <Body extends object>(request: Request) => {
  const body = await readBody(request);
  return isMap(body) ? (body as Body) : refuseBody();
};

/** Ids become parts of document paths, and must not lead to another document. */
const readId = (name: string, encoded: string) => {
  const id = decodeText(encoded);
  return isId(id) ? id : refuse('INVALID_ARGUMENT', `${name} is not an id.`, badRequest(name));
};

const readQuery = (name: string, { kind, required }: Parameter, query: URLSearchParams) => {
  const texts = query.getAll(name);
  const [text] = texts;
  if (kind === 'list') return text === undefined && !required ? undefined : texts;
  if (text === undefined || kind === 'text') return text;
  if (kind === 'boolean') return text === 'true';
  if (!text || Number.isNaN(Number(text)))
    refuse('INVALID_ARGUMENT', `${name} is not a number.`, badRequest(name));
  return Number(text);
};

const readParameter = (name: string, parameter: Parameter, route: Route, request: Request) => {
  const wireName = parameter.wireName ?? name;
  switch (parameter.in) {
    case 'path':
      return readId(name, route.encoded[name] ?? '');
    case 'query':
      return readQuery(wireName, parameter, new URL(request.url).searchParams);
    case 'header':
      return request.headers.get(wireName) ?? undefined;
    case 'body':
      return readBody(request);
  }
};

export const readParameters = async (route: Route, request: Request) => {
  const parameters: Record<string, unknown> = {};
  for (const [name, parameter] of Object.entries<Parameter>(route.operation.parameters)) {
    parameters[name] = await readParameter(name, parameter, route, request);
    if (parameter.required && parameter.in !== 'nowhere' && parameters[name] == null)
      refuse('INVALID_ARGUMENT', `${name} is missing.`, badRequest(name));
  }
  return parameters;
};
