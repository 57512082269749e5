import { createGlobalState } from '../../core/records/createGlobalState';

interface WebRedirectionData {
  url: string | null;
  headerName: string | null;
  /** Values that the web page needs. */
  data?: Record<string, unknown>;
}

/** Web page that the in-app browser opens next. */
export const WEB_REDIRECTION_DATA = createGlobalState<WebRedirectionData>(() => ({
  url: null,
  headerName: null,
}));
