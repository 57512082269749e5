import { createGlobalState } from '../../core/records/createGlobalState';

interface WebRedirectionData {
  url: string | null;
  headerName: string | null;
  /** Customer data for the web page. `ExternalLink` passes the data only to the web pages of a few callers. */
  data?: Record<string, unknown>;
}

/** Web page that the in-app browser `ExternalLink` opens next. */
export const WEB_REDIRECTION_DATA = createGlobalState<WebRedirectionData>(() => ({
  url: null,
  headerName: null,
}));
