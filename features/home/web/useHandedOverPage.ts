import { useEffect, useState } from 'react';
import { useObserved } from '../../../core/records/observable';
import { WEB_REDIRECTION_DATA } from '../../../core/records/WEB_REDIRECTION_DATA';

const read = () => ({ ...WEB_REDIRECTION_DATA });

/**
 * What the caller left for the page to open. Its title and record belong to that page alone and are gone once
 * taken. Whoever is sent to another page while this one is open comes back to this screen, so it follows.
 */
export function useHandedOverPage() {
  const [page, setPage] = useState(read);
  const url = useObserved(() => WEB_REDIRECTION_DATA.url);
  if (url && url !== page.url) setPage(read());

  useEffect(() => {
    WEB_REDIRECTION_DATA.headerName = null;
    delete WEB_REDIRECTION_DATA.data;
  }, [page]);
  return page;
}
