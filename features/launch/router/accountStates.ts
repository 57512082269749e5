import { required } from '../../../core/errors/basicValidators';
import { booleanAt, numberAt, stringAt } from '../../../core/helpers/lookups';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { readDeliveryAddress } from '../../../shared/card/details/readDeliveryAddress';
import { KycStuck, readRecord } from '../../../shared/launch/router/answers';
import { checkDataToBeAsked } from '../../../shared/launch/router/checkDataToBeAsked';
import { getChannelsAndVendors } from '../../../shared/launch/router/getChannelsAndVendors';
import { type Account, cardsIn } from './account';
import { FamilyOnboardingConfig } from './FamilyOnboardingConfig';
import { getTheUnderWritingStatus } from './getTheUnderWritingStatus';
import { openCardHome } from './openCardHome';
import { postCardHolderExisting } from './postCardHolderExisting';

type Operation = (navigation: AppNavigation, account: Account) => void | Promise<void>;

const { status: familyStatus, screens: familyScreens } = FamilyOnboardingConfig;

/** Function to run for each account status. Most of these functions open a page. */
const accountStates: Readonly<Record<string, Operation>> = {
  NO_CARD_HOLDER: postCardHolderExisting,
  DETAILS_MISSING: checkDataToBeAsked,
  // `isInFlow` is true until the customer accepts the offer. After that, the card application continues without
  // fetching the bank's decision again.
  OFFER: (navigation) =>
    GLOBAL_DATA.isInFlow ? getTheUnderWritingStatus(navigation) : postCardHolderExisting(navigation),
  PAN_PICTURE: (navigation) => navigation.navigate('DocumentScan'),
  SELFIE: (navigation) => navigation.navigate('TakeASelfie'),
  NAME_ON_CARD: (navigation) => navigation.navigate('EmbossingName'),
  ADDRESS: (navigation) => navigation.navigate('ConfirmAddress'),
  ADDRESS_CHOICE: (navigation) => navigation.navigate('ConfirmAddressNew'),
  DELIVERY_ADDRESS: getDeliveryAddress,
  DOORSTEP_KYC: getPkycStatus,
  KYC: goOnWithKyc,
  BANK_ACCOUNT: async (navigation) => (await getChannelsAndVendors())(navigation),
  DEPOSIT: (navigation) => navigation.navigate('FDCreation', { status: 'CREATE' }),
  DEPOSIT_PENDING: (navigation) => navigation.navigate('FDCreation', { status: 'PENDING' }),
  DEPOSIT_REFUND: (navigation) => navigation.navigate('LiteFDStatus', { status: 'REFUND_IN_PROGRESS' }),
  MIGRATION_PENDING: (navigation) => navigation.navigate('MigrationPending'),
  MIGRATION_CLOSURE: (navigation) => navigation.navigate('OutstandingStatusBeforeMigration'),
  MIGRATION_IN_PROCESS: (navigation) => navigation.navigate('MigrationInProcess'),
  CARD_READY(navigation, account) {
    // The session loses `isMigrationFlow` when the app restarts. Sets the value again if the new card replaces another
    // card.
    if (booleanAt('isMigration', account)) GLOBAL_DATA.isMigrationFlow = true;
    navigation.navigate('QuorvelReady', { riskType: stringAt('riskType', account) });
  },
  CARD_HOLDER: openCardHome,

  [familyStatus.FAMILY_ACCEPT_INVITE]: (navigation) => navigation.navigate(familyScreens.FAMILY_OFFER_SCREEN),
  [familyStatus.FAMILY_DELIVERY_ADDRESS]: (navigation) =>
    navigation.navigate(familyScreens.FAMILY_ADDRESS_SCREEN),
  [familyStatus.FAMILY_APPROVAL_PENDING]: (navigation) =>
    navigation.navigate(familyScreens.FAMILY_APPROVAL_PENDING_SCREEN),
};

/**
 * Returns the function that opens the right page for the account's state. If the state is unknown and the account has
 * cards, the home page opens. If all cards are closed, a page about the closed card opens.
 */
export function operationFor(account: Account): Operation | undefined {
  const status = stringAt('status', account)?.toUpperCase() ?? numberAt('status', account) ?? '';
  const cards = cardsIn(account) ?? [];
  const operation = Object.hasOwn(accountStates, status)
    ? accountStates[status]
    : cards.length > 0
      ? openCardHome
      : undefined;
  const isClosed = cards.length > 0 && cards.every(({ cardState }) => cardState === 'CLOSED');
  return operation === openCardHome && isClosed
    ? (navigation) => navigation.navigate('CardClosure')
    : operation;
}

async function goOnWithKyc(navigation: AppNavigation): Promise<void> {
  const { kyc } = await import('../../../shared/kyc-hub/kyc');
  await kyc.getKycModes({ navigation });
}

/** Opens the page that shows the delivery address of the card. */
async function getDeliveryAddress(navigation: AppNavigation): Promise<void> {
  const deliveryAddress = required(await readDeliveryAddress(), 'deliveryAddress');
  navigation.navigate('FinalizedAddress', { deliveryAddress, backDisabled: true });
}

const doorstepScreens = new Map<number, 'PkycLocationConfirm' | 'PkycChooseSlot' | 'PkycAppointmentSummary'>([
  [2, 'PkycLocationConfirm'],
  [3, 'PkycChooseSlot'],
  [4, 'PkycAppointmentSummary'],
]);

/** Opens the current step of the doorstep KYC, for which an agent visits the applicant. */
async function getPkycStatus(navigation: AppNavigation): Promise<void> {
  const status = required(numberAt('status', await readRecord(API_URLS.pkycCustomerStatus)), 'status');
  const screen = doorstepScreens.get(status);
  if (!screen) throw new KycStuck(`No page for the doorstep KYC status ${status}`);
  navigation.navigate(screen, { pkycBack: false });
}
