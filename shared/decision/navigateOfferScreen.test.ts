/*
 * Checks which page opens for a card offer and what is stored on the way. The tests pass offers to
 * `navigateOfferScreen` with a fake navigation, then look at the recorded calls and at the shared
 * state in `GLOBAL_DATA` and `FD_OFFER_DATA`. Both states and the remote config are modules shared
 * by the tests.
 */
import { remoteConfigValues } from '../../core/config/remoteConfigValues';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { crashReports } from '../../platform/crashReports';
import { navigateOfferScreen } from './navigateOfferScreen';
import { FD_OFFER_DATA } from './offer/FD_OFFER_DATA';

const navigation = {
  navigate: jest.fn(),
  replace: jest.fn(),
  goBack: jest.fn(),
  currentRouteName: undefined,
};
/**
 * Base offer with a deposit. It has no decline flag and no cohort codes, so the tests add what
 * they need.
 */
const secured = {
  productCode: 'QVL',
  bankCode: 'SIB',
  bankId: 7,
  bankName: 'South Indian Bank',
  limit: 18000,
};

// Clears the recorded calls, because the tests share the mocks and some of them check exact calls
// or counts.
afterEach(() => jest.clearAllMocks());

test('if the card offer requires no fixed deposit, the page `DirectOfferScreen` opens', async () => {
  const data = { productCode: 'QV', bankCode: 'FED', shortCode: 'PC', addressChangeAllowed: true };
  await navigateOfferScreen({ data, navigation });
  expect(navigation.navigate).toHaveBeenCalledWith('DirectOfferScreen', {
    data,
    allowChangeAddressValue: true,
  });
  expect(GLOBAL_DATA).toMatchObject({ product: 'QV', bankCode: 'FED', shortCode: 'PC' });
});

test('before the applicant confirms the amount of the fixed deposit, the app explains why their card needs a deposit', async () => {
  const confirmed = { ...secured, fdAmountConfirmed: true };
  await navigateOfferScreen({ data: confirmed, navigation });
  expect(navigation.navigate).toHaveBeenLastCalledWith('LiteDirectOffer');
  expect(FD_OFFER_DATA).toMatchObject({ product: 'QVL', tenantId: 7, creditLimit: 18000 });

  // The reason is the first flag that is true, here `metalNonServiceable`, because `metalDeclined`
  // is absent. "B:KYCDN" gives the cohort type "B".
  const open = { ...secured, metalNonServiceable: true, cohortCodes: ['B:KYCDN'] };
  remoteConfigValues.showLiteNeedMoreInfoScreen = true;
  await navigateOfferScreen({ data: open, navigation });
  expect(navigation.navigate).toHaveBeenLastCalledWith(
    'LiteNeedMoreInfo',
    expect.objectContaining({ reason: 'metalNonServiceable', cohortType: 'B' }),
  );

  remoteConfigValues.showLiteNeedMoreInfoScreen = false;
  // Without flags and cohort codes, the defaults apply: `metalDeclined` and "C".
  await navigateOfferScreen({ data: secured, navigation });
  expect(navigation.navigate).toHaveBeenLastCalledWith(
    'LiteDirectReason',
    expect.objectContaining({ reason: 'metalDeclined', cohortType: 'C' }),
  );
});

// The first offer has no product code at all, and the second has one that leads to the same error
// page.
test.each([[{}], [{ productCode: 'QX' }]])(
  'an invalid card offer (%p) is reported as an error and opens the error page',
  async (data) => {
    const record = jest.spyOn(crashReports, 'record').mockImplementation(() => {});
    await navigateOfferScreen({ data, navigation });
    // Compares the whole list of calls, so an offer page opened before the error page would fail
    // the test.
    expect(navigation.navigate.mock.calls).toEqual([['ErrorScreen']]);
    expect(record).toHaveBeenCalledTimes(1);
  },
);
