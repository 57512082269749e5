/*
 * Drives the stores for SIM verification, account linking and the UPI PIN against the sandbox,
 * without rendering a page. The tests sign in a sandbox customer, call store actions, then check
 * the store's state, the recorded requests or the customer's sandbox data. Failures are prepared
 * with `mockNextResponse` or `phone.sdkChoices` before the action that meets them. Where linking
 * stops at the offer of a UPI number, the test keeps the promise, waits for the chooser, closes it
 * and only then awaits the promise.
 */
import { waitFor } from '@testing-library/react-native';
import { endSession } from '../../../core/session/endSession';
import { keyValueStore } from '../../../platform/keyValueStore';
import { os } from '../../../platform/os';
import { mockNextResponse, personNamed, phone, requests, signInAs } from '../../../sandbox/testing';
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import { RupayActivation } from '../../../shared/card/rupay/RupayActivation';
import { getVpaAccounts } from '../../../shared/upi/bridge/linkedAccounts';
import { getSessionTokenState } from '../../../shared/upi/bridge/sessionToken';
import { useAccountLinking } from '../../../shared/upi/linking/useAccountLinking';
import { useQuorvelUpi } from '../../../shared/upi/useQuorvelUpi';
import { useUPINumberActivation } from '../../../shared/upi/useUPINumberActivation';
import { useSimVerification } from '../sim/useSimVerification';
import { usePinSet } from './usePinSet';

/**
 * Reads the store at each call, because a state object kept from before an action wouldn't show
 * what the action changed.
 */
const sim = () => useSimVerification.getState();
const linking = () => useAccountLinking.getState();
const pin = () => usePinSet.getState();
const number = () => useUPINumberActivation.getState();

/**
 * The account at Arbor Bank has no UPI PIN yet, so the setup asks for a method and card details.
 * The one at Harbour Bank already has a PIN and is linked without them.
 */
const arbor = { iin: '607001', name: 'Arbor Bank' };
const harbour = { iin: '607002', name: 'Harbour Bank' };

/**
 * Signs in a customer and prepares the permissions, card list and RuPay configuration. With the
 * default `BOUND`, tests of the later steps can skip the SIM verification; `FRESH` leaves it to
 * the test.
 */
async function signIn(name: string, reached: 'FRESH' | 'BOUND' = 'BOUND') {
  const person = await signInAs(name);
  person.upi.phone = reached;
  Object.assign(phone.permissions, { READ_PHONE_STATE: 'granted', SEND_SMS: 'granted', LOCATION: 'granted' });
  await new CardDetailsList().refreshCardDetailList();
  RupayActivation.loadConfig({
    UPI: { featureConfig: { upiEnabled: true, rupayEnabled: true, iin: '508534' } },
  });
  // Without a value under this key, `usePinSet` would show the guidelines for 5 seconds during the
  // first linking.
  await keyValueStore.set('UPIGuidelines', 'READ');
  return person;
}

/**
 * If the account has no PIN, this resolves once the setup asks for details. If it has one,
 * `startProcess` goes on into `linkAccount`, so the promise stays open while the UPI number
 * chooser is shown, and awaiting it at once would block the test.
 */
async function chooseAccountAt(bank: typeof arbor) {
  await linking().onBankSelect(bank);
  linking().changeState({ selectedAccount: { type: 'OTHER', index: 0 } });
  await pin().startProcess();
}

function enterCard() {
  pin().selectMethod('DEBIT');
  pin().proceed();
  // The six digits appear masked as `XXXX XXXX XX12 3456`, but go to the bank as `123456`.
  pin().setValue('123456', 'cardNumber');
  pin().setValue('1229', 'expiry');
}

describe('SIM verification for UPI', () => {
  const other = { subscriptionId: 2, carrierName: 'Bharat Mobile', number: '9000000002' };

  test('the SIM verification for UPI accepts only the SIM with the registered number', async () => {
    const person = await signIn('vikram', 'FRESH');
    phone.sims.push(other);
    await sim().startVerification();
    // The ids in `simData` count from 0 and differ from `subscriptionId`: id 1 is the SIM with
    // subscription 2, and id 0 is the one reported below as subscription 1.
    expect(sim()).toMatchObject({ simModalState: 'CONTENT', simData: [{ id: 0 }, { id: 1 }] });

    sim().onSimSelect(1);
    sim().onConfirmPress();
    expect(sim()).toMatchObject({ simModalState: 'HIDDEN', simInfoModalState: 'CONTENT' });
    await sim().simVerification();
    expect(sim().uiState).toBe('ERROR');
    expect(sim().errorMessage).toContain('didn’t come from your registered number');

    await sim().startVerification();
    sim().onSimSelect(0);
    await sim().simVerification();
    expect(sim()).toMatchObject({ uiState: 'SUCCESS', isReactivated: false });
    expect(person.upi.phone).toBe('BOUND');
    // The SIM details may be reported after the verification has finished, so the test waits for
    // the request.
    await waitFor(() => expect(requests('setSimDetails')).toHaveLength(1));
    expect(requests('setSimDetails')[0].body).toMatchObject({ subscriptionId: 1, isDeviceBound: true });
  });

  test('on Android, the SIM verification for UPI fails if the phone has no SIM card', async () => {
    await signIn('vikram', 'FRESH');
    phone.sims = [];
    await sim().startVerification();
    expect(sim().simModalState).toBe('ERROR');

    // The phone still has no SIM here, but iOS skips the choice of a SIM and goes straight to the
    // information sheet.
    os.name = 'ios';
    await sim().startVerification();
    expect(sim()).toMatchObject({ simModalState: 'HIDDEN', simInfoModalState: 'CONTENT' });
  });

  test.each([
    ['the SMS isn’t sent', 3, 'ERROR', 'The verification SMS was not sent.'],
    ['no attempt is left', 0, 'SIM_BINDING_EXHAUSTED', ''],
  ])('the SIM verification for UPI shows an error if %s', async (_, bindings, uiState, message) => {
    const person = await signIn('vikram', 'FRESH');
    person.upi.bindings = bindings;
    phone.sdkChoices = ['Cancel'];
    await sim().startVerification();
    await sim().simVerification();
    expect(sim().uiState).toBe(uiState);
    expect(sim().errorMessage).toContain(message);
  });

  test('if the SIM card is already verified for UPI, the app sends no second verification SMS', async () => {
    const person = await signIn('vikram', 'FRESH');
    await sim().startVerification();
    // Loads the token state before the failing response is prepared, so that the failure meets a
    // later request.
    await getSessionTokenState();
    const lost = { requestId: 'r1', service: 'upi', payload: { action: 'lost' } };
    mockNextResponse({ key: 'bindAndActivate', status: 200, body: { RESPONSE: lost } });
    mockNextResponse({ key: 'upiSessionToken', status: 500 });
    // The phone is bound now, but the reply to the binding is unusable and the check that follows
    // fails. The app can't tell whether the SMS worked, so it must show an error.
    person.upi.phone = 'BOUND';
    await sim().simVerification();
    expect(sim()).toMatchObject({
      uiState: 'ERROR',
      errorMessage: expect.stringContaining('couldn’t check if your phone is verified'),
    });

    await sim().startVerification();
    await sim().simVerification();
    expect(sim().uiState).toBe('SUCCESS');
    // The one request comes from the first run. The second run finds the phone bound and succeeds
    // without another SMS.
    expect(requests('bindAndActivate')).toHaveLength(1);
  });

  test('if the customer leaves the SIM verification for UPI, the app ignores the result of the verification', async () => {
    await signIn('vikram', 'FRESH');
    await sim().startVerification();
    const verification = sim().simVerification();
    // The verification is still running at this point. Its late result must not replace the
    // `DEFAULT` state.
    sim().resetState();
    await verification;
    expect(sim().uiState).toBe('DEFAULT');
  });

  test('the SIM verification on a new phone restores the customer’s UPI ID and reports it to the backend', async () => {
    await signIn('meera', 'FRESH');
    await sim().startVerification();
    await sim().simVerification();
    // `ReactivationSheet` reads `isReactivated` to choose between the toast with the restored UPI
    // ID and a new setup. It is false for a customer without an earlier UPI ID, as in the first
    // test.
    expect(sim()).toMatchObject({ uiState: 'SUCCESS', isReactivated: true });
    expect(getVpaAccounts().map(({ vpa }) => vpa)).toEqual(['meera@qv']);
    expect(requests('updateUpiStatus').map(({ body }) => body)).toContainEqual({ status: 'ACTIVE' });
  });
});

describe('linking a bank account to UPI', () => {
  test('if the customer links a new bank account during a UPI payment, the payment continues after the UPI PIN is set', async () => {
    const person = await signIn('vikram');
    const flows: string[] = [];
    // `finish` emits the current process type as an event, so this listener records when the
    // payment goes on.
    const stop = RupayActivation.eventSubscriber.addListener('INTENT', () => flows.push('INTENT'));
    useQuorvelUpi.getState().changeState({ currentProcessType: 'INTENT' });
    await chooseAccountAt(arbor);
    expect(pin().selectionModalState).toBe('CONTENT');
    enterCard();
    const linked = pin().linkAccount();
    await waitFor(() => expect(number().uiState).toBe('NumberChooser'));
    // `linkAccount` still waits for the UPI number chooser, and `finish` runs only after it
    // closes. The payment must not go on behind the open chooser.
    expect(flows).toEqual([]);
    number().close();
    await linked;

    // The first suggested UPI ID is already taken, so the app requests another suggestion.
    expect(requests('checkVpaAvailability').map(({ query }) => query)).toEqual([
      { override: 'false', count: '0' },
      { override: 'true', count: '1' },
    ]);
    expect(requests('upiSetPin')[0].body).toEqual({
      accountReferenceId: 'ref-held-1',
      customerVpa: 'vikram.menon1@qv',
      card: '123456',
      expiry: '1229',
    });
    expect(person.upi.accounts).toMatchObject([{ vpa: 'vikram.menon1@qv', mpinSet: 'true' }]);
    expect(getVpaAccounts()).toMatchObject([{ vpa: 'vikram.menon1@qv', account: { mpinSet: 'true' } }]);
    expect(pin()).toMatchObject({ uiState: 'SUCCESS', vpaData: { vpa: 'vikram.menon1@qv' } });
    expect(useQuorvelUpi.getState().finished).toBe(true);
    expect(flows).toEqual(['INTENT']);
    stop();
  });

  test('the UPI setup doesn’t ask for a new PIN if the bank account already has a UPI PIN', async () => {
    await signIn('vikram');
    // Neither of these two responses may stop the linking. `reportActiveUpi`, for example, ignores
    // a failed status update.
    mockNextResponse({ key: 'updateUpiStatus', status: 500 });
    mockNextResponse({ key: 'setLinkedAccounts', status: 0 });
    const linked = chooseAccountAt(harbour);
    await waitFor(() => expect(number().uiState).toBe('NumberChooser'));
    number().close();
    await linked;
    expect(pin().uiState).toBe('SUCCESS');
    expect(requests('upiSetPin')).toEqual([]);
  });

  test('if the customer closes the page for the UPI PIN during the UPI setup, the card details that they entered are kept', async () => {
    await signIn('vikram');
    await chooseAccountAt(arbor);
    enterCard();
    // The choices are used in order: the first `linkAccount` ends with the customer going back,
    // the second with the bank's refusal.
    phone.sdkChoices = ['Back', 'Let the bank refuse'];
    await pin().linkAccount();
    expect(pin().uiState).toBe('ACCOUNT_DETAILS');
    expect(pin().accountDetails.cardNumber.value).toBe('XXXX XXXX XX12 3456');

    await pin().linkAccount();
    expect(pin()).toMatchObject({
      uiState: 'ERROR',
      errorMessage: 'The card details don’t match your bank’s records.',
    });
    // `retry` shows the form again because the account has no PIN and details were entered. A call
    // of `startProcess` would reset them to `noPinDetails`.
    pin().retry();
    expect(pin()).toMatchObject({ uiState: 'ACCOUNT_DETAILS', selectedPinSetMethod: 'DEBIT' });
    expect(pin().accountDetails.expiry.value).toBe('12 / 29');
    // All linking requests must carry the same UPI ID. `linkAndSetPin` takes a known or proposed
    // one before it asks for a new suggestion, so the different bodies come down to one.
    expect(new Set(requests('linkToVpa').map(({ body }) => JSON.stringify(body))).size).toBe(1);
  });

  test('a customer who leaves the UPI setup before their bank account is linked isn’t asked to set a UPI PIN', async () => {
    await signIn('vikram');
    await chooseAccountAt(arbor);
    enterCard();
    // The delay keeps the linking open while the customer leaves. The wait below is needed because
    // `linkAccount` first pauses for the closing sheet, and a reset before the request would stop
    // it from being sent.
    mockNextResponse({ key: 'linkToVpa', delayMs: 50 });
    const linked = pin().linkAccount();
    await waitFor(() => expect(requests('linkToVpa')).toHaveLength(1));
    pin().resetState();
    await linked;
    expect(requests('upiSetPin')).toEqual([]);
    expect(pin().uiState).toBe('DEFAULT');
    // The account was linked even though the customer had left, so `linkAccount` still reports UPI
    // as active. It skips only the PIN, the number offer and the change of the page.
    expect(personNamed('vikram').upi.isActive).toBe(true);
  });

  test('if two customers set up UPI on the same phone, each gets their own UPI ID', async () => {
    await signIn('tanvi');
    await chooseAccountAt({ iin: '607011', name: 'Sahyadri' });
    enterCard();
    phone.sdkChoices = ['Back'];
    await pin().linkAccount();
    // `proposedVpa` holds the first customer's UPI ID by now. If it outlived the session,
    // `linkAndSetPin` would use it for the next customer.
    endSession();

    await signIn('vikram');
    const linked = chooseAccountAt(harbour);
    await waitFor(() => expect(number().uiState).toBe('NumberChooser'));
    number().close();
    await linked;
    expect(pin().vpaData.vpa).toBe('vikram.menon1@qv');
  });

  test.each([
    ['no account is selected', undefined],
    ['it has no reference id', { mpinSet: 'true' }],
    ['it is unknown whether it has a PIN', { referenceId: '1' }],
  ])('a bank account can’t be linked to UPI if %s', async (_, account) => {
    await signIn('vikram');
    // `startProcess` needs a reference id and a known `mpinSet`. In the first case, index 0 points
    // into an empty list, so no account is found.
    linking().changeState({
      otherAccounts: account ? [{ account }] : [],
      selectedAccount: { type: 'OTHER', index: 0 },
    });
    await pin().startProcess();
    expect(pin().uiState).toBe('ERROR');
  });

  test('when the customer links their Quorvel card to UPI, the app fills in the card number', async () => {
    const person = await signIn('ishita');
    person.cards[1].cardStatus = 'ACTIVE';
    // `signIn` loaded the cards before the status changed, so they must be loaded again for the
    // app to see the active card.
    await new CardDetailsList().refreshCardDetailList();
    await linking().startAccountLinking();
    expect(linking()).toMatchObject({
      uiState: 'ACCOUNTS_WITH_QUORVEL',
      selectedAccount: { type: 'QUORVEL' },
    });
    await pin().startProcess();
    expect(pin().quorvelAccDetailsState).toBe('CONTENT');
    // The test types nothing: `withOwnCard` fills in the digits `111819`, which are masked here
    // and sent in full below.
    expect(pin().accountDetails.cardNumber.value).toBe('XXXX XXXX XX11 1819');
    const linked = pin().linkAccount();
    await waitFor(() => expect(number().uiState).toBe('NumberChooser'));
    number().close();
    await linked;
    expect(requests('upiSetPin')[0].body).toMatchObject({ card: '111819' });
    expect(person.upi.accounts).toMatchObject([{ type: 'CREDIT', mpinSet: 'true' }]);
  });
});
