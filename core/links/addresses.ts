import { settings } from '../settings';

// What a link or a page may do is decided here, from how a browser reads an address.

/** In small letters; empty for a text without one. Browsers skip blanks and control characters in it. */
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
    // "https://ours\@theirs" is a page of ours to the app, and of theirs to an iPhone.
    return typeof url === 'string' && !url.includes('\\') ? new URL(url) : undefined;
  } catch {
    return undefined;
  }
}

/** Scheme, host and port, or null for what isn't a page of the web. */
export function webOriginOf(url: unknown): string | null {
  const address = read(url);
  return address && /^https?:$/.test(address.protocol) ? address.origin : null;
}

/** A page of our own sites: only such may be told who the customer is and steer the app. */
export function isTrustedPage(url: unknown): boolean {
  const address = read(url);
  if (address && address.origin === settings.trustedSandboxUrl) return true;
  return address?.protocol === 'https:' && settings.trustedLinkHosts.includes(address.hostname);
}
