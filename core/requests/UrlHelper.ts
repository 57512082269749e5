import { findMissingArgs, type MissingArgs } from '../helpers/lookups';
import { endPointOf } from './endPointOf';

type QueryValue = string | number | boolean;
/** The items of a list go out with commas between them. */
export type QueryParams = Record<string, QueryValue | readonly QueryValue[]>;

interface UrlOptions {
  queryParams?: QueryParams;
  /** Written right behind the address, with no "/" between. */
  pathParams?: string;
  /** The prefix of the backend's paths before its version. */
  id?: string;
  /** False writes the query as it stands, for readers that don't decode it. */
  shouldEncode?: boolean;
}

/** Puts addresses together and reads them; not only the backend's ("upi://pay?…"). */
export class UrlHelper {
  queryParams?: QueryParams;
  readonly pathParams?: string;
  readonly id: string;
  readonly shouldEncode: boolean;

  constructor(
    public url: string,
    { queryParams, pathParams, id = '/quorvel/bff/app/', shouldEncode = true }: UrlOptions = {},
  ) {
    this.queryParams = queryParams;
    this.pathParams = pathParams;
    this.id = id;
    this.shouldEncode = shouldEncode;
  }

  createUrl(): string {
    if (this.pathParams) this.url = this.addPathParams(this.url);
    if (this.queryParams) this.url = this.addQueryParams(this.url);
    return this.url;
  }

  addPathParams(base: string): string {
    return base + (this.pathParams ?? '');
  }

  addQueryParams(base: string): string {
    const write = (value: QueryParams[string]) =>
      this.shouldEncode ? encodeURIComponent(String(value)) : String(value);
    const pairs = Object.entries(this.queryParams ?? {}).map(
      ([name, value]) => `${write(name)}=${write(value)}`,
    );
    return pairs.length > 0 ? `${base}?${pairs.join('&')}` : base;
  }

  getEndPoint(): string {
    return endPointOf(this.url, this.id);
  }

  getQueryParams(): Record<string, string> {
    const [, query = ''] = this.url.match(/^[^?#]*\?([^#]*)/) ?? [];
    return Object.fromEntries(new URLSearchParams(query));
  }

  /** The address with `extra` laid over its query; `url` itself stays. */
  getNewQueryParams(extra: QueryParams): string {
    this.queryParams = { ...this.getQueryParams(), ...extra };
    return this.addQueryParams(this.url.split('?', 1)[0]);
  }

  // Offered, and used by no page.

  get URL(): URL {
    return new URL(this.url);
  }

  /** Which of the names the query lacks, and the values of the others. */
  getCustomQueries(names: readonly string[] = []): MissingArgs {
    return findMissingArgs(names, this.getQueryParams());
  }

  /** The address without query and fragment. */
  getUrl(): string {
    return this.url.split(/[?#]/, 1)[0];
  }
}
