import { remoteConfigValues } from '../../core/config/remoteConfigValues';
import { assignData } from '../../core/helpers/assignData';
import { checkForKey, checkInNested } from '../../core/helpers/lookups';
import { getProductType } from '../../core/helpers/product';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import type { AppNavigator } from '../../core/navigation/AppNavigator';
import { FD_OFFER_DATA } from '../../core/records/FD_OFFER_DATA';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { getReasonScreen } from './getReasonScreen';

interface OfferRoute {
  /** The offer as the backend answered it. */
  data: Record<string, unknown>;
  navigation: AppNavigator;
  /** The offer was reached from the application's status. */
  isStatus?: boolean;
}

/** "C" of "C:KYCDN", the first of the offer's cohort codes. */
function cohortTypeOf(data: unknown): string {
  const code = checkInNested('cohortCodes[0]', data, true);
  return (typeof code === 'string' && code.split(':')[0]) || 'C';
}

async function openSecuredOffer({ data, navigation, isStatus = false }: OfferRoute): Promise<void> {
  await assignData({
    keys: ['productCode', 'bankCode', 'bankId', 'offerId', 'bankName', 'limit', 'fdAmount'],
    enums: { productCode: 'product', bankId: 'tenantId', limit: 'creditLimit' },
    data,
    objToAssign: FD_OFFER_DATA,
  });
  // The limit is now that of the proposed deposit.
  FD_OFFER_DATA.pricedAmount = null;
  if (data.fdAmountConfirmed) {
    navigation.navigate('LiteDirectOffer', { data, isStatus });
    return;
  }
  FD_OFFER_DATA.isStatus = isStatus;
  const reason =
    ['metalDeclined', 'metalNonServiceable'].find((key) => checkForKey(key, data, true) === true) ??
    'metalDeclined';
  navigation.navigate(
    remoteConfigValues.showLiteNeedMoreInfoScreen ? 'LiteNeedMoreInfo' : getReasonScreen(),
    {
      reason,
      cohortType: cohortTypeOf(data),
      addressChangeAllowed: data.addressChangeAllowed,
      data,
    },
  );
}

/** Opens the page of an approved offer, which differs with its product. */
export async function navigateOfferScreen(offer: OfferRoute): Promise<void> {
  const { data, navigation, isStatus = false } = offer;
  try {
    await assignData({
      keys: ['bankCode', 'shortCode', 'productCode'],
      enums: { productCode: 'product' },
      data,
      objToAssign: GLOBAL_DATA,
    });
    const product = checkForKey<string | null>('productCode', data, true);
    if (!product) throw new Error('productCode does not exists');

    if ((await getProductType({ product })) === 'SECURED') await openSecuredOffer(offer);
    else {
      const allowChangeAddressValue = data.addressChangeAllowed;
      navigation.navigate('DirectOfferScreen', { data, isStatus, allowChangeAddressValue });
    }
  } catch (error) {
    const cause = error instanceof Error ? error.message : error;
    sendErrorToFirebase(`Error in navigating to OfferScreen ${cause}`);
    navigation.navigate('ErrorScreen');
  }
}
