import { createGlobalState } from '../../core/records/createGlobalState';

interface WebRedirectionData {
  url: string | null;
  headerName: string | null;
  /**
   * Data about the customer for the web page. `ExternalLink` only sends the data to the web page if `calledFrom` is in
   * the list `jsInjectableScreen`.
   */
  data?: Record<string, unknown>;
}

/** Web page that the in-app browser `ExternalLink` opens next. */
export const WEB_REDIRECTION_DATA = createGlobalState<WebRedirectionData>(() => ({
  url: null,
  headerName: null,
}));
