import { remoteConfigValues } from '../../core/config/remoteConfigValues';
import { getAssignedDataSync } from '../../core/helpers/getAssignedDataSync';
import { checkForKey, checkInNested } from '../../core/helpers/lookups';
import { getProductType } from '../../core/helpers/product';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { getReasonScreen } from './getReasonScreen';
import { FD_OFFER_DATA } from './offer/FD_OFFER_DATA';

interface OfferRoute {
  /** The backend's response with the offer. */
  data: Record<string, unknown>;
  navigation: AppNavigation;
}

/** Returns the letter before the colon in the offer's first cohort code: "C:KYCDN" → "C". */
function cohortTypeOf(data: unknown): string {
  const code = checkInNested('cohortCodes[0]', data, true);
  return (typeof code === 'string' && code.split(':')[0]) || 'C';
}

function openSecuredOffer({ data, navigation }: OfferRoute): void {
  const offer = getAssignedDataSync({
    keys: ['productCode', 'bankId', 'offerId', 'bankName', 'limit', 'fdAmount'],
    enums: { productCode: 'product', bankId: 'tenantId', limit: 'creditLimit' },
    data,
  });
  // Resets `pricedAmount`, the amount that the applicant has chosen before, because `creditLimit` now belongs to the
  // deposit that the bank proposes.
  Object.assign(FD_OFFER_DATA, offer, { pricedAmount: null });
  if (data.fdAmountConfirmed) {
    navigation.navigate('LiteDirectOffer');
    return;
  }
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

/** Opens the page of an approved offer. The page depends on the product. */
export async function navigateOfferScreen(offer: OfferRoute): Promise<void> {
  const { data, navigation } = offer;
  try {
    const known = getAssignedDataSync({
      keys: ['bankCode', 'shortCode', 'productCode'],
      enums: { productCode: 'product' },
      data,
    });
    Object.assign(GLOBAL_DATA, known);
    const product = checkForKey<string | null>('productCode', data, true);
    if (!product) throw new Error('productCode does not exists');

    if ((await getProductType({ product })) === 'SECURED') openSecuredOffer(offer);
    else {
      const allowChangeAddressValue = data.addressChangeAllowed;
      navigation.navigate('DirectOfferScreen', { data, allowChangeAddressValue });
    }
  } catch (error) {
    const cause = error instanceof Error ? error.message : error;
    sendErrorToFirebase(`Error in navigating to OfferScreen ${cause}`);
    navigation.navigate('ErrorScreen');
  }
}
