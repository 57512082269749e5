import { type EndpointKey, endpoints } from '../core/requests/endpoints';
import type { Person } from './records/person';

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

export interface Call<Body = unknown> {
  /** Rest of the URL path after the endpoint's path, such as "9876500001/email". */
  tail: string;
  query: URLSearchParams;
  headers: Headers;
  body: Body;
}
export interface SignedInCall<Body = unknown> extends Call<Body> {
  person: Person;
  session: string;
}

/**
 * Handles a request to an endpoint. The return value is sent as the response body with status 200. To send another
 * status, return `reply(status, body)`.
 */
type Handler<C> = (call: C) => unknown;

interface Registered {
  open: boolean;
  handle: Handler<SignedInCall>;
}

const handlers = new Map<string, Registered>();

function register(key: EndpointKey, method: Method, registered: Registered): void {
  const name = `${method} ${key}`;
  if (handlers.has(name)) throw new Error(`${name} has two handlers`);
  handlers.set(name, registered);
}

/**
 * Registers the handler of a simulated backend endpoint. Requests without a valid session get status 401 and don't
 * reach the handler. TypeScript doesn't check the type of the request body.
 */
export function on<Body>(key: EndpointKey, method: Method, handle: Handler<SignedInCall<Body>>): void {
  register(key, method, { open: false, handle: handle as Handler<SignedInCall> });
}

/** Like `on`, for endpoints that need no session, for example because the app calls them before the login. */
export function onOpen<Body>(key: EndpointKey, method: Method, handle: Handler<Call<Body>>): void {
  register(key, method, { open: true, handle: handle as Handler<Call> });
}

/** Paths of all endpoints, longest first, because a path can begin with the path of another endpoint. */
const addresses = Object.entries(endpoints)
  .map(([key, path]) => ({ key, path: path.replace(/\/$/, '') }))
  .sort((a, b) => b.path.length - a.path.length);

interface Endpoint {
  key: string;
  tail: string;
  /** Handler of the endpoint. Undefined if the sandbox doesn't simulate this endpoint yet. */
  registered?: Registered;
}

/** Finds the endpoint that a request's URL path belongs to. */
export function endpointAt(path: string, method: string): Endpoint | undefined {
  const found = addresses.find((each) => path === each.path || path.startsWith(`${each.path}/`));
  if (!found) return undefined;
  const handlerOf = (key: string) => handlers.get(`${method} ${key}`);
  // Several endpoints can have the same path. In this case, uses the endpoint that has a handler for the request's
  // method.
  const keys = addresses.filter((each) => each.path === found.path).map(({ key }) => key);
  const key = keys.find(handlerOf) ?? found.key;
  return { key, tail: decodeURIComponent(path.slice(found.path.length + 1)), registered: handlerOf(key) };
}

export function reply(status: number, body?: unknown, headers: Record<string, string> = {}): Response {
  if (body === undefined) return new Response(null, { status, headers });
  return new Response(JSON.stringify(body), {
    status,
    headers: { 'Content-Type': 'application/json', ...headers },
  });
}
