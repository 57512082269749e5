import { useEffect, useState } from 'react';
import { checkForKey } from '../../core/helpers/lookups';
import { isTrustedPage, webOriginOf } from '../../core/links/addresses';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useParams } from '../../core/navigation/useParams';
import { useObserved } from '../../core/records/observable';
import type { RedirectNavigation } from '../../shared/links/RedirectNavigation';
import { redirectTo } from '../../shared/links/redirectTo';
import { WEB_REDIRECTION_DATA } from '../../shared/links/WEB_REDIRECTION_DATA';
import { PageInApp } from './PageInApp';

/** Values of `calledFrom` for callers that may pass customer data to the web page. */
const jsInjectableScreen: readonly unknown[] = ['DemogChanges', 'RekycStatusScreen'];

/** In-app browser. Set `WEB_REDIRECTION_DATA` before you open this page. */
export default function ExternalLink() {
  const navigation = useNavigation();
  const calledFrom = useParams('ExternalLink')?.calledFrom;
  const { url, headerName, data } = useHandedOverPage();
  const origin = webOriginOf(url);
  const receivesData = origin && data && jsInjectableScreen.includes(calledFrom);

  return (
    <PageInApp
      url={url}
      headerName={headerName}
      message={receivesData ? { text: JSON.stringify(data), origin } : undefined}
      onMessage={(text, pageUrl) => followPageMessage(navigation, text, pageUrl)}
    />
  );
}

const read = () => ({ ...WEB_REDIRECTION_DATA });

/**
 * Returns the web page that the caller has stored in `WEB_REDIRECTION_DATA`. The title and the customer data are
 * deleted afterwards, because they are only for this web page. If a caller stores another URL while the in-app browser
 * is open, the new web page is shown.
 */
function useHandedOverPage() {
  const [page, setPage] = useState(read);
  const url = useObserved(() => WEB_REDIRECTION_DATA.url);
  if (url && url !== page.url) setPage(read());

  useEffect(() => {
    WEB_REDIRECTION_DATA.headerName = null;
    delete WEB_REDIRECTION_DATA.data;
  }, [page]);
  return page;
}

/**
 * Opens the page of the app that a web page requests in a JSON message. Ignores messages from websites that aren't our
 * own.
 */
function followPageMessage(navigation: RedirectNavigation, text: string, pageUrl: string): void {
  if (!isTrustedPage(pageUrl)) return;
  const message = recordIn(text);
  const field = (name: string) =>
    checkForKey(`redirection${name}`, message, true) ?? checkForKey(`redirect${name}`, message, true);
  const type = field('Type');
  if (type !== undefined)
    redirectTo(navigation, type, field('Value'), checkForKey('redirectParam', message, true));
}

/**
 * Parses a message from a web page. Returns null if the message isn't JSON, because web pages also send messages that
 * aren't for the app.
 */
function recordIn(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}
