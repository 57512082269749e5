import { type EndpointKey, endpoints } from '../core/requests/endpoints';
import type { Person } from './records/person';

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

export interface Call<Body = unknown> {
  /** What the app wrote after the key's address: "9876500001/email". */
  tail: string;
  query: URLSearchParams;
  headers: Headers;
  body: Body;
}
export interface SignedInCall<Body = unknown> extends Call<Body> {
  person: Person;
  session: string;
}

/** A plain record or list is answered with 200; `reply` says more. */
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
 * What the backend answers to a request of the endpoint table. Without a valid session the answer is 401
 * and the handler isn't asked. The body is taken as the app's own types say.
 */
export function on<Body>(key: EndpointKey, method: Method, handle: Handler<SignedInCall<Body>>): void {
  register(key, method, { open: false, handle: handle as Handler<SignedInCall> });
}

/** The same for what is asked without a session: everything up to the sign-in. */
export function onOpen<Body>(key: EndpointKey, method: Method, handle: Handler<Call<Body>>): void {
  register(key, method, { open: true, handle: handle as Handler<Call> });
}

/** Longest first, since an address may begin with another one. */
const addresses = Object.entries(endpoints)
  .map(([key, path]) => ({ key, path: path.replace(/\/$/, '') }))
  .sort((a, b) => b.path.length - a.path.length);

interface Endpoint {
  key: string;
  tail: string;
  /** Absent while nobody has written it. */
  registered?: Registered;
}

/** Whose request a path is, by the endpoint table. */
export function endpointAt(path: string, method: string): Endpoint | undefined {
  const found = addresses.find((each) => path === each.path || path.startsWith(`${each.path}/`));
  if (!found) return undefined;
  const handlerOf = (key: string) => handlers.get(`${method} ${key}`);
  // Some keys share an address.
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
