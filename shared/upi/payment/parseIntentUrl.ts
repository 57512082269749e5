interface IntentUrl {
  /** The link with its scheme; one that came without gets the app's own. */
  url: string;
  host: string;
  /** What the link says, decoded; of what it says twice the last. */
  params: Record<string, string>;
}

/** Reads a link that asks for a payment, such as "upi://pay?pa=shop@bank&am=250". Fails on a text that is no address. */
export function parseIntentUrl(text: string): IntentUrl {
  const url = text.includes('://') ? text : `quorvel://${text}`;
  const { host, searchParams } = new URL(url);
  return { url, host: host.toLowerCase(), params: Object.fromEntries(searchParams) };
}
