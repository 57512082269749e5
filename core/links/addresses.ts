import { settings } from '../settings';

// Security checks for URLs. They parse each URL as a browser does.

/**
 * Returns the scheme of a URL in lowercase, or an empty string if there is none. Ignores spaces and control characters,
 * because browsers ignore them too.
 */
export function schemeOf(url: string): string {
  const [, scheme = ''] =
    [...url]
      .filter((character) => character > ' ')
      .join('')
      .match(/^([a-z][a-z\d+.-]*):/i) ?? [];
  return scheme.toLowerCase();
}

function read(url: unknown): URL | undefined {
  try {
    // Rejects URLs with backslashes, such as "https://ours\@theirs", because the app and iOS would read different hosts
    // from them.
    return typeof url === 'string' && !url.includes('\\') ? new URL(url) : undefined;
  } catch {
    return undefined;
  }
}

/** Returns the origin (scheme, host and port) of a web page, or null if the URL isn't http or https. */
export function webOriginOf(url: unknown): string | null {
  const address = read(url);
  return address && /^https?:$/.test(address.protocol) ? address.origin : null;
}

/**
 * Returns true if the URL is a page of our own websites. Only these pages may receive customer data and control the
 * app.
 */
export function isTrustedPage(url: unknown): boolean {
  const address = read(url);
  if (address && address.origin === settings.trustedSandboxUrl) return true;
  return address?.protocol === 'https:' && settings.trustedLinkHosts.includes(address.hostname);
}
