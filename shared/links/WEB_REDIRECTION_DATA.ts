import { createGlobalState } from '../../core/records/createGlobalState';

interface WebRedirectionData {
  url: string | null;
  /** The title over the page. */
  headerName: string | null;
  /** Values that the page needs. */
  data?: Record<string, unknown>;
}

/** The page that the in-app web view opens next. */
export const WEB_REDIRECTION_DATA = createGlobalState<WebRedirectionData>(() => ({
  url: null,
  headerName: null,
}));
