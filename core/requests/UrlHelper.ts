import { findMissingArgs, type MissingArgs } from '../helpers/lookups';
import { endPointOf } from './endPointOf';

type QueryValue = string | number | boolean;
/** Query parameters by name. Array items are joined with commas. */
export type QueryParams = Record<string, QueryValue | readonly QueryValue[]>;

interface UrlOptions {
  queryParams?: QueryParams;
  /** Path that is appended to the URL. No "/" is added. */
  pathParams?: string;
  /**
   * Prefix that `getEndPoint` removes from the backend's paths, such as "/quorvel/bff/open/". The name `id` is
   * misleading.
   */
  id?: string;
  /** False if the query must not be URL-encoded, because some receivers don't decode it. */
  shouldEncode?: boolean;
}

/** Builds and parses URLs with any scheme, such as "upi://pay?…". */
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

  /** Returns the URL with `extra` merged into its query. Doesn't change `url`. */
  getNewQueryParams(extra: QueryParams): string {
    this.queryParams = { ...this.getQueryParams(), ...extra };
    return this.addQueryParams(this.url.split('?', 1)[0]);
  }

  // No page uses the methods below yet.

  get URL(): URL {
    return new URL(this.url);
  }

  /** Returns the values of the given query parameters, and the names that are missing. */
  getCustomQueries(names: readonly string[] = []): MissingArgs {
    return findMissingArgs(names, this.getQueryParams());
  }

  /** Returns the URL without query and fragment. */
  getUrl(): string {
    return this.url.split(/[?#]/, 1)[0];
  }
}
