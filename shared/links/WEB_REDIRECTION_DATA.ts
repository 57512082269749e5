import { createRecord } from '../../core/records/createRecord';

interface WebRedirectionData {
  url: string | null;
  /** The title over the page. */
  headerName: string | null;
  /** Values that the page needs. */
  data?: Record<string, unknown>;
}

/** The page that the in-app web view opens next. */
export const WEB_REDIRECTION_DATA = createRecord<WebRedirectionData>(() => ({ url: null, headerName: null }));
