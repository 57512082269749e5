/*
 * Opens the deposit's terms and conditions from one shared place.
 */
import { openLink } from '../../../core/links/openLink';
import { API_URLS } from '../../../core/requests/API_URLS';

export const openDepositTerms = () => openLink(API_URLS.liteFdTermsAndConditions);
