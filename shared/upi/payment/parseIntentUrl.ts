interface IntentUrl {
  /** Link with a scheme. "quorvel://" is added if the scheme is missing. */
  url: string;
  host: string;
  /** Decoded parameters. If a parameter occurs twice, the last value is used. */
  params: Record<string, string>;
}

/** Parses a payment link, such as "upi://pay?pa=shop@bank&am=250". Throws if the text isn't a URL. */
export function parseIntentUrl(text: string): IntentUrl {
  const url = text.includes('://') ? text : `quorvel://${text}`;
  const { host, searchParams } = new URL(url);
  return { url, host: host.toLowerCase(), params: Object.fromEntries(searchParams) };
}
