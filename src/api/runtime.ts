import { firstValueFrom, from, timeout } from 'rxjs';
import { errorOf, UNREACHABLE } from './errors';
import type { Method } from './operation';

export interface RequestContext {
  url: string;
  init: { method: Method; headers: Record<string, string>; body?: string | FormData | URLSearchParams };
}
export interface ResponseContext extends RequestContext {
  response: Response;
}
/** A step around every request. It returns what replaces its argument, or nothing. */
export interface Middleware {
  pre?(context: RequestContext): Promise<RequestContext | undefined>;
  post?(context: ResponseContext): Promise<Response | undefined>;
}

export interface ConfigurationParameters {
  /** The API's address; the paths of the operations follow it. */
  basePath: string;
  middleware?: Middleware[];
  accessToken?: string | ((scheme: string, scopes: string[]) => string);
}
export class Configuration {
  readonly basePath: string;
  readonly middleware: readonly Middleware[];
  readonly accessToken: ConfigurationParameters['accessToken'];

  constructor({ basePath, middleware = [], accessToken }: ConfigurationParameters) {
    this.basePath = basePath;
    this.middleware = middleware;
    this.accessToken = accessToken;
  }
}

export class RequiredError extends Error {
  override readonly name = 'RequiredError';

  constructor(
    readonly field: string,
    operation: string,
  ) {
    super(`Required parameter requestParameters.${field} was null or undefined when calling ${operation}.`);
  }
}

/** The answer of a call, whose value is read when asked for. */
export interface ApiResponse<Value> {
  readonly raw: Response;
  value(): Promise<Value>;
}
export class JSONApiResponse<Value> implements ApiResponse<Value> {
  constructor(readonly raw: Response) {}
  value(): Promise<Value> {
    return inTime(() => this.raw.json());
  }
}
export class TextApiResponse implements ApiResponse<string> {
  constructor(readonly raw: Response) {}
  value() {
    return inTime(() => this.raw.text());
  }
}
export class VoidApiResponse implements ApiResponse<void> {
  constructor(readonly raw: Response) {}
  async value() {}
}

export const canConsumeForm = (consumes: { contentType: string }[]) =>
  consumes.some(({ contentType }) => contentType === 'multipart/form-data');

export interface RequestOptions {
  path: string;
  method: Method;
  headers: Record<string, string>;
  query: Record<string, unknown>;
  body?: unknown;
}

export class BaseAPI {
  constructor(protected readonly configuration: Configuration) {}

  protected async request({ path, method, headers, query, body }: RequestOptions): Promise<Response> {
    const { basePath, middleware } = this.configuration;
    const search = queryText(query);
    let context: RequestContext = {
      url: basePath + path + (search && `?${search}`),
      init: {
        method,
        headers,
        ...(body === undefined ? {} : { body: isForm(body) ? body : JSON.stringify(body) }),
      },
    };
    for (const step of middleware) context = (await step.pre?.(context)) ?? context;
    const { url, init } = context;
    let response = await (isForm(body) ? fetch(url, init).catch(failUnreachable) : fetchInTime(url, init));
    for (const step of middleware) response = (await step.post?.({ ...context, response })) ?? response;
    if (!response.ok) throw await readRefusal(response);
    return response;
  }
}

/** A file may take longer. */
const LONGEST_ANSWER = 60_000;
/**
 * For a request, and for reading its answer, which may break off halfway. A line can die without a word: some phones
 * would wait for good, and whatever is asked for next with them. What is given up is taken back, or it would leave once
 * the line returns.
 */
export const inTime = async <Answer>(ask: (signal: AbortSignal) => Promise<Answer>) => {
  const patience = new AbortController();
  try {
    return await firstValueFrom(from(ask(patience.signal)).pipe(timeout(LONGEST_ANSWER)));
  } catch (cause) {
    patience.abort();
    return failUnreachable(cause);
  }
};

export const fetchInTime = (url: string, init?: RequestInit) =>
  inTime((signal) => fetch(url, { ...init, signal }));

/** It stays one when its words are lost on the way. */
export const readRefusal = async (response: Response) =>
  errorOf(response.status, await inTime(() => response.json()).catch(() => null));

/** Each browser and phone has its own words for a lost connection, none of them for a person. */
const failUnreachable = (cause: unknown): never => {
  throw new Error(UNREACHABLE, { cause });
};

const isForm = (body: unknown) => body instanceof FormData || body instanceof URLSearchParams;

/** A list stands as its key once for each value; null stands for nothing. */
const queryText = (query: Record<string, unknown>) =>
  Object.entries(query)
    .flatMap(([key, value]) => (Array.isArray(value) ? value : [value]).map((item) => [key, item] as const))
    .filter(([, value]) => value !== undefined && value !== null)
    .map((pair) => pair.map((text) => encodeURIComponent(String(text))).join('='))
    .join('&');
