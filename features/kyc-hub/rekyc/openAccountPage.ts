import { createKycError } from '../../../core/errors/errorFactory';
import { numberAt, stringAt } from '../../../core/helpers/lookups';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { WEB_REDIRECTION_DATA } from '../../../shared/links/WEB_REDIRECTION_DATA';

/**
 * Header and type of the web page that `openAccountPage` opens. The keys are the pages of the app that call
 * `openAccountPage`.
 */
const purposes = {
  DemogChanges: { headerName: 'Demog Change', redirectionType: 'DEMOG' },
  RekycStatusScreen: { headerName: 'Rekyc Status', redirectionType: 'REKYC' },
} as const;
export type AccountPage = keyof typeof purposes;

/** Opens the web page where a card holder repeats the KYC or changes the address. */
export async function openAccountPage(navigation: ScreenNavigation, calledFrom: AccountPage): Promise<void> {
  const answer = await new APIService(API_URLS.generateSession).sendRequest();
  const url = stringAt('url', answer);
  const session = stringAt('session', answer);
  if (!url || !session) throw createKycError('Invalid Response!');
  if (!navigation.isFocused()) return;

  const { headerName, redirectionType } = purposes[calledFrom];
  const { product, tenantId } = GLOBAL_DATA;
  Object.assign(WEB_REDIRECTION_DATA, {
    url: `${url.replace(/\/$/, '')}/`,
    headerName,
    data: {
      calledFrom: 'APP',
      authentication_info: session,
      productCode: product,
      tenantId,
      relationshipLevel: numberAt('relationshipLevel', answer) ?? stringAt('relationshipLevel', answer),
      redirectionType,
    },
  });
  navigation.push('ExternalLink', { calledFrom });
}
