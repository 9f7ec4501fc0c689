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
/** `pre` runs before every request, and `post` after its response. Each may return a replacement. */
export interface Middleware {
  pre?(context: RequestContext): Promise<RequestContext | undefined>;
  post?(context: ResponseContext): Promise<Response | undefined>;
}

export interface ConfigurationParameters {
  /** The API's base URL, to which the operations' paths are appended. */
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

/** A response whose body is read only when `value` is called. */
export interface ApiResponse<Value> {
  readonly raw: Response;
  value(): Promise<Value>;
}
export class JSONApiResponse<Value> implements ApiResponse<Value> {
  constructor(readonly raw: Response) {}
  value(): Promise<Value> {
    return withTimeout(() => this.raw.json());
  }
}
export class TextApiResponse implements ApiResponse<string> {
  constructor(readonly raw: Response) {}
  value() {
    return withTimeout(() => this.raw.text());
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
    let response = await (isForm(body)
      ? fetch(url, init).catch(failUnreachable)
      : fetchWithTimeout(url, init));
    for (const step of middleware) response = (await step.post?.({ ...context, response })) ?? response;
    if (!response.ok) throw await readRefusal(response);
    return response;
  }
}

/** In milliseconds. Uploads have no timeout. */
const REQUEST_TIMEOUT = 60_000;
/**
 * Adds a timeout to a request, or to reading its response. If the connection drops silently, some phones would wait
 * forever, and so would their next requests. A failed request is aborted, or it would be sent after a reconnect.
 */
export const withTimeout = async <Result>(run: (signal: AbortSignal) => Promise<Result>) => {
  const abortController = new AbortController();
  try {
    return await firstValueFrom(from(run(abortController.signal)).pipe(timeout(REQUEST_TIMEOUT)));
  } catch (cause) {
    abortController.abort();
    return failUnreachable(cause);
  }
};

export const fetchWithTimeout = (url: string, init?: RequestInit) =>
  withTimeout(async (signal) => {
    const response = await fetch(url, { ...init, signal });
    if (response.ok && (await isWebPage(response)))
      throw new Error('A web page came in place of a response.');
    return response;
  });

/**
 * Returns the error of a refused request. If the response's body can't be read, the error is based on the HTTP status
 * alone.
 */
export const readRefusal = async (response: Response) =>
  errorOf(response.status, await withTimeout(() => response.json()).catch(() => null));

/**
 * Whether the body is a web page, such as a maintenance page or a network's login page. Its status can be 200 although
 * the request hasn't arrived. Some services send plain text with this content type, so the body must begin with a tag.
 */
const isWebPage = async (response: Response) =>
  /^text\/html/i.test(response.headers.get('Content-Type') ?? '') &&
  /^\s*</.test(await response.clone().text());

/** Replaces the browser's or phone's own message for a lost connection, which isn't fit for users. */
const failUnreachable = (cause: unknown): never => {
  throw new Error(UNREACHABLE, { cause });
};

const isForm = (body: unknown) => body instanceof FormData || body instanceof URLSearchParams;

/** Repeats the key for each value of a list, and leaves out null and undefined. */
const queryText = (query: Record<string, unknown>) =>
  Object.entries(query)
    .flatMap(([key, value]) => (Array.isArray(value) ? value : [value]).map((item) => [key, item] as const))
    .filter(([, value]) => value !== undefined && value !== null)
    .map((pair) => pair.map((text) => encodeURIComponent(String(text))).join('='))
    .join('&');
