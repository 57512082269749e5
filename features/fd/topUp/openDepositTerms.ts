import { openLink } from '../../../core/links/openLink';
import { API_URLS } from '../../../core/requests/API_URLS';

/** Opens the FD terms in the phone's browser. */
export const openDepositTerms = () => openLink(API_URLS.liteFdTermsAndConditions);
