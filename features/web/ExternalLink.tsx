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

/** Their pages are told who the customer is, by the record that was handed over. */
const jsInjectableScreen: readonly unknown[] = ['DemogChanges', 'RekycStatusScreen'];

/** The app's own browser page. Callers fill `WEB_REDIRECTION_DATA` first. */
export default function ExternalLink() {
  const navigation = useNavigation();
  const calledFrom = useParams('ExternalLink')?.calledFrom;
  const { url, headerName, data } = useHandedOverPage();
  const origin = webOriginOf(url);
  const isTold = origin && data && jsInjectableScreen.includes(calledFrom);

  return (
    <PageInApp
      url={url}
      headerName={headerName}
      message={isTold ? { text: JSON.stringify(data), origin } : undefined}
      onMessage={(text, pageUrl) => followPageMessage(navigation, text, pageUrl)}
    />
  );
}

const read = () => ({ ...WEB_REDIRECTION_DATA });

/**
 * What the caller left for the page to open. Its title and record belong to that page alone and are gone once taken. A
 * customer who is sent to another page while this one is open comes back to this screen, so it follows.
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

/** Does what a page of ours asks for: a redirection as JSON text. Other pages ask in vain. */
function followPageMessage(navigation: RedirectNavigation, text: string, pageUrl: string): void {
  if (!isTrustedPage(pageUrl)) return;
  const message = recordIn(text);
  const field = (name: string) =>
    checkForKey(`redirection${name}`, message, true) ?? checkForKey(`redirect${name}`, message, true);
  const type = field('Type');
  if (type !== undefined)
    redirectTo(navigation, type, field('Value'), checkForKey('redirectParam', message, true));
}

/** Pages also say things to one another. */
function recordIn(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}
