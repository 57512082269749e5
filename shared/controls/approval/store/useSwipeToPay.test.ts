/*
 * Runs the store behind the approval sheet against a simulated backend, without rendering the
 * sheet. A test opens a purchase with `open`, waits for a step with `shows`, and then calls the
 * store action behind a button, passing the purchase id from `seen`. Results are checked in three
 * places: the state of the sheet, the requests that were sent, and the sandbox records, which show
 * what the backend has really stored. `mockNextResponse` delays, refuses or loses answers, so that
 * a test can place another event while a request is still running.
 */
import { waitFor } from '@testing-library/react-native';
import { sleep } from '../../../../core/helpers/sleep';
import { SETTING_UNKNOWN } from '../../../../core/requests/sendOnce';
import { endSession } from '../../../../core/session/endSession';
import { useSessionExpiry } from '../../../../core/session/sessionExpiry';
import { toast } from '../../../../platform/toast';
import { purchasesOf } from '../../../../sandbox/answers/approvals';
import { controlsOf, limitsOf } from '../../../../sandbox/records/cardControl';
import type { Person } from '../../../../sandbox/records/person';
import { emiOffer, type Purchase, purchase } from '../../../../sandbox/records/purchase';
import { accountOf } from '../../../../sandbox/records/sharedAccount';
import { endSessions } from '../../../../sandbox/sessions';
import { mockNextResponse, phone, requests, signInAs } from '../../../../sandbox/testing';
import { CardDetailsList } from '../../../card/details/CardDetailsList';
import { changeControls, changeLock } from '../../changeCard';
import { approvalChannel, takeApprovalRequest } from '../service/approvalRequests';
import { showNotice } from '../service/purchaseNotices';
import type { ModalType } from '../service/swipeToPayEnums';
import { readTransaction } from '../service/Transaction';
import { hideSheet, useSwipeToPay } from './useSwipeToPay';
import { warnOfUnlockedCards } from './warnOfUnlockedCards';

let asha: Person;
// The app works with the card list that it has loaded. A test that changes `cardStatus` in the
// sandbox must therefore refresh the list again before it opens the sheet.
beforeEach(async () => {
  asha = await signInAs('asha');
  await new CardDetailsList().refreshCardDetailList();
});

const sheet = () => useSwipeToPay.getState();
/**
 * Resolves before the sheet has finished loading, so follow it with `shows` before pressing
 * anything: an action called during the LOADER step is ignored. Without `details`, the purchase
 * has the id acs-1 and the merchant Blue Lantern Books.
 */
const open = (details: Partial<Purchase> = {}) => sheet().startFlow(readTransaction(purchase(details)));
const shows = (step: ModalType) => waitFor(() => expect(sheet().modalType).toBe(step));
/** Id of the purchase that the sheet shows. */
const seen = () => sheet().transactionData.acsTransactionId;
/**
 * Bodies of the decisions sent to the backend, in the order of sending. An empty list proves that
 * nothing was approved or cancelled.
 */
const told = () => requests('s2pAuthorize').map(({ body }) => body);
/**
 * Keeps only the status events and drops the other reports, because `flatMap` removes the empty
 * arrays.
 */
const events = () =>
  phone.reports.flatMap(({ name, params }) =>
    name === 'Status' ? [(params as { statusValue: string }).statusValue] : [],
  );

test('if the customer swipes several times to approve a purchase, the decision is sent only once', async () => {
  await open();
  expect(sheet()).toMatchObject({ isVisible: true, modalType: 'LOADER' });
  await shows('SWIPER');
  expect(told()).toEqual([]);

  // The three calls aren't awaited, so they run directly after each other. The first one changes
  // the step to LOADER before it waits for anything. The other two then fail the check in
  // `isAsked`, because LOADER isn't a step that asks the customer.
  sheet().authorizeTransaction(true, seen());
  sheet().authorizeTransaction(true, seen());
  sheet().authorizeTransaction(false, seen());
  await shows('TRANSACTION_STATUS');
  expect(sheet().data.TRANSACTION_STATUS.status).toBe('APPROVED');
  expect(told()).toEqual([{ tranId: 'acs-1', result: true, authMode: 'SWIPE2PAY' }]);

  // A second push message about this purchase arrives.
  sheet().clean();
  // An approved purchase keeps its id in `decided`, so the sheet stays closed although `clean` has
  // reset it.
  await open();
  expect(sheet().isVisible).toBe(false);
});

test('the approval sheet for a purchase requests the card controls and the limits at the same time', async () => {
  // The delay keeps the response with the controls pending while the test looks for the request
  // for the limits.
  mockNextResponse({ key: 'cardAuthControlsList', delayMs: 100 });
  await open();
  await waitFor(() => expect(requests('s2pVelocityControls')).toHaveLength(1));
  // The response with the controls is still pending.
  expect(sheet().data.LOADER.title).toBe('Getting Your Details');
  await shows('SWIPER');
  // Still one request after loading: the sheet uses the limits that it requested early and doesn't
  // load them a second time.
  expect(requests('s2pVelocityControls')).toHaveLength(1);
});

test('when the customer approves a purchase with an EMI plan, the app sends the selected plan to the backend', async () => {
  await open({ emiDetails: emiOffer() });
  await shows('SWIPER');
  // `approvalOf` looks up the instalment for this tenure in the offer, so tenure 6 adds the amount
  // 215.4 to the request.
  sheet().stateChangeTenureSelected(6);
  await sheet().authorizeTransaction(true, seen());
  await open({ acsTransactionId: 'acs-2', emiDetails: emiOffer() });
  await shows('SWIPER');
  // `approvalOf` returns early for a cancelled purchase, so the second request has no
  // `emiPlanDetails` although the purchase has an offer.
  await sheet().authorizeTransaction(false, seen());
  expect(told()).toEqual([
    {
      tranId: 'acs-1',
      result: true,
      authMode: 'SWIPE2PAY',
      emiPlanDetails: { plan_id: 'plan-9', tenure: 6, instalment_amount: 215.4 },
    },
    { tranId: 'acs-2', result: false, authMode: 'SWIPE2PAY' },
  ]);
  expect(sheet().data.TRANSACTION_STATUS.status).toBe('CANCELLED');
});

test('if the customer approves a purchase without choosing one of the offered EMI plans, the app sends no plan', async () => {
  await open({ emiDetails: emiOffer() });
  await shows('SWIPER');
  // `tenureSelected` is undefined here, and an offer alone must not put the customer on a plan.
  await sheet().authorizeTransaction(true, seen());
  expect(told()).toEqual([{ tranId: 'acs-1', result: true, authMode: 'SWIPE2PAY' }]);
});

describe('approving a purchase', () => {
  const approve = () => sheet().authorizeTransaction(true, seen());
  const status = () => sheet().data.TRANSACTION_STATUS.status;
  // Runs after the outer `beforeEach`, so the customer is already signed in. Each test of this
  // group starts on the step where the customer can swipe.
  beforeEach(async () => {
    jest.spyOn(toast, 'show').mockImplementation(() => {});
    await open();
    await shows('SWIPER');
  });

  test('if the customer approves a purchase but the backend rejects the approval, the app shows the purchase as declined', async () => {
    // With status 409 the backend answers and refuses. The app then knows the outcome, unlike
    // after a lost response.
    mockNextResponse({ key: 's2pAuthorize', status: 409 });
    await approve();
    expect(status()).toBe('DECLINED');
  });

  test('if the response to the approval of a purchase is lost, the customer isn’t asked to approve the purchase again', async () => {
    // `isLost` lets the backend carry out the request and drops only the response. The app then
    // asks for pending purchases, finds none and ends with GONE, which the sheet shows as UNKNOWN.
    mockNextResponse({ key: 's2pAuthorize', isLost: true });
    await approve();
    expect([sheet().modalType, status()]).toEqual(['TRANSACTION_STATUS', 'UNKNOWN']);
    // Proves that the payment went through, so a second approval would be wrong.
    expect(asha.transactions[0].merchant).toBe('Blue Lantern Books');
    sheet().clean();
    // GONE counts as settled. The id stays in `decided`, and the same purchase can't open the
    // sheet again.
    await open();
    expect(sheet().isVisible).toBe(false);
  });

  test('the customer can approve a purchase again if the first approval never reached the backend', async () => {
    // Status 0 means that the request doesn't reach the backend. The purchase is still pending
    // there, so `decide` ends with STILL_WAITS and the sheet returns to the step from which the
    // customer swiped.
    mockNextResponse({ key: 's2pAuthorize', status: 0 });
    await approve();
    expect(sheet().modalType).toBe('SWIPER');
    expect(toast.show).toHaveBeenLastCalledWith(
      expect.stringContaining('approve or cancel the purchase again'),
      'long',
    );
  });

  test('if the customer approves a purchase on two phones, the second phone tells them to check their transactions', async () => {
    // Stores the decision directly in the sandbox, as if the other phone had sent it.
    purchasesOf(asha)[0].result = true;
    await approve();
    expect(status()).toBe('UNKNOWN');
  });

  test('if the app can’t find out whether a purchase was approved, the approval sheet shows the result as unknown', async () => {
    // After a 502 the decision may or may not have arrived, and the lookup of pending purchases
    // fails too. The app therefore has no evidence for either result.
    mockNextResponse({ key: 's2pAuthorize', status: 502 });
    mockNextResponse({ key: 's2pPendingTransaction', status: 0, times: 9 });
    await approve();
    expect(status()).toBe('UNKNOWN');
    // The sheet keeps showing the result while the app continues to check the status.
    await sleep(200);
    expect(sheet().modalType).toBe('TRANSACTION_STATUS');

    // The merchant sends the purchase again. This time, the customer's approval reaches the backend.
    sheet().clean();
    // UNKNOWN isn't settled, unlike GONE, so the id has left `decided` and the purchase can open
    // the sheet again.
    await open();
    await shows('SWIPER');
    // `sendOnce` may still hold the outcome of the first attempt. If that is STILL_WAITS, `decide`
    // calls itself again, so that the new swipe is sent and not just answered with the old
    // outcome.
    await approve();
    expect(status()).toBe('APPROVED');
  });

  test('if the session has expired when the customer approves a purchase, the customer must enter the app PIN', async () => {
    // `endSessions` ends the sessions in the sandbox only, and the app notices it by status 401.
    // `endSession`, used further down, ends the session in the app.
    endSessions();
    await approve();
    expect(sheet().modalType).toBe('AUTH');
    // The sheet asks for the PIN itself, so the expiry state of the whole app must stay untouched.
    expect(useSessionExpiry.getState().isExpired).toBe(false);
  });
});

test('the customer can approve a card purchase even if the card’s credit limit can’t be loaded', async () => {
  // The same limit leads to the step TRANSACTION_LIMIT in the tests of the limit increase below.
  // Here the failed request for the balance makes the sheet skip that step.
  limitsOf(asha).transactionLimits.domesticTransactionLimits.ecomLimit = 1000;
  mockNextResponse({ key: 'balanceDetails', status: 500 });
  await open();
  await shows('SWIPER');
  // Proves that the mocked failure was really used. Otherwise the test would also pass if the app
  // didn't ask for the balance.
  expect(requests('balanceDetails')).toHaveLength(1);
});

test('if the customer switches on online payments for a purchase in India, international online payments stay off', async () => {
  // The card is locked and its online payments are off, so one confirmation must solve both
  // problems.
  asha.cards[0].cardStatus = 'SUSPENDED';
  await new CardDetailsList().refreshCardDetailList();
  const { controls } = controlsOf(asha, asha.cards[0].cardToken);
  controls.domestic.allowEcom = false;
  controls.international.allowEcom = false;

  await open();
  await shows('CONTROL_ACTIVATION');
  expect(sheet().data.CONTROL_ACTIVATION.logos).toEqual(['locked', 'allowEcom']);
  // Opening the sheet only asks. Nothing may change on the card before the customer agrees.
  expect(requests('updateAuthControlsV4')).toEqual([]);

  // Not awaited, because the text of the loader can only be checked while the change is running.
  const activating = sheet().updateControls(seen());
  expect(sheet().data.LOADER.title).toBe('Activating your Quorvel for online purchases');
  await activating;
  expect(sheet()).toMatchObject({
    modalType: 'SUCCESS',
    data: { SUCCESS: { title: 'Congrats!\nYour Quorvel is activated for online purchases' } },
  });
  expect(asha.cards[0].cardStatus).toBe('ACTIVE');
  // The purchase is in rupees, so only the domestic control is switched on.
  expect([controls.domestic.allowEcom, controls.international.allowEcom]).toEqual([true, false]);

  // No screen is rendered, so the test calls the callback itself to leave the SUCCESS step.
  sheet().data.SUCCESS.successCallBack?.();
  await shows('SWIPER');
});

describe('unlocking a card for a purchase', () => {
  const VISA = { isLocked: true, text: 'Your Visa card is locked again' };
  const STILL_UNLOCKED = {
    isLocked: false,
    text: 'Your Visa card isn’t locked. Please lock it in card controls.',
  };
  // Reads the sandbox record, so it shows the real state of the card and not what the app
  // believes.
  const status = () => asha.cards[0].cardStatus;
  let say: jest.SpyInstance;
  beforeEach(async () => {
    say = jest.spyOn(toast, 'show').mockReturnValue();
    // `jest.spyOn` returns the existing spy if `show` is already mocked, so calls from earlier
    // tests could still be recorded.
    say.mockClear();
    // The card must be locked before the list is refreshed and the sheet opens. Otherwise the
    // sheet wouldn't offer to unlock it.
    asha.cards[0].cardStatus = 'SUSPENDED';
    await new CardDetailsList().refreshCardDetailList();
    await open();
    await shows('CONTROL_ACTIVATION');
  });
  // Takes the sheet from CONTROL_ACTIVATION through SUCCESS to SWIPER. Afterwards the store
  // remembers in `unlocked` that the card was unlocked for this purchase.
  const unlock = async () => {
    await sheet().updateControls(seen());
    expect(status()).toBe('ACTIVE');
    sheet().data.SUCCESS.successCallBack?.();
    await shows('SWIPER');
  };

  test('a card that was unlocked for a purchase is locked again if the customer cancels the purchase', async () => {
    await unlock();
    await sheet().authorizeTransaction(false, seen());
    // `toEqual` ignores keys that are undefined, so the missing result for `controls` doesn't
    // matter here.
    expect(sheet().data.TRANSACTION_STATUS).toEqual({ status: 'CANCELLED', lock: VISA });
    expect(status()).toBe('SUSPENDED');
  });

  test('if the customer unlocks a card and approves a purchase, cancelling the next purchase doesn’t lock the card again', async () => {
    await unlock();
    // `keepChanges` clears `unlocked` when the customer swipes. The cancellation of acs-2 then
    // finds nothing to undo.
    await sheet().authorizeTransaction(true, seen());
    expect(sheet().data.TRANSACTION_STATUS).toEqual({ status: 'APPROVED' });
    hideSheet();
    await open({ acsTransactionId: 'acs-2' });
    await shows('SWIPER');
    await sheet().authorizeTransaction(false, seen());
    expect(status()).toBe('ACTIVE');
  });

  test('if the customer closes the approval sheet while a card is being unlocked for a purchase, the card is locked again', async () => {
    mockNextResponse({ key: 'update_card_details', delayMs: 300 });
    const unlocking = sheet().updateControls(seen());
    // Closing the sheet counts as "during the unlock" only once the request is on its way, so the
    // test waits for it first.
    await waitFor(() => expect(requests('update_card_details')).toHaveLength(1));
    hideSheet();
    await unlocking;
    // The sheet is closed, so a toast is the only place left to tell the customer about the lock.
    await waitFor(() => expect(say).toHaveBeenCalledWith(VISA.text, 'long'));
    expect(status()).toBe('SUSPENDED');
  });

  test('if a purchase with another card arrives, the card that was unlocked for the first purchase is locked again', async () => {
    await unlock();
    // The changes in the store belong to one card. A purchase with another card must therefore
    // undo them instead of taking them over.
    await open({ acsTransactionId: 'acs-2', cardNetwork: 'RUPAY' });
    await waitFor(() => expect(status()).toBe('SUSPENDED'));
    expect(say).toHaveBeenCalledWith(VISA.text, 'long');
  });

  test('if a second purchase with the same card arrives, the card stays unlocked until the customer cancels', async () => {
    await unlock();
    await open({ acsTransactionId: 'acs-2' });
    await shows('SWIPER');
    // The unlock now serves acs-2. Locking the card at this point would make the second purchase
    // fail.
    expect(status()).toBe('ACTIVE');
    await sheet().authorizeTransaction(false, seen());
    expect(status()).toBe('SUSPENDED');
  });

  test('if the next purchase arrives while the card is being locked again, the sheet offers to unlock it', async () => {
    await unlock();
    // The lock is still running when acs-2 arrives. The sheet has to wait for it, because it would
    // otherwise see an unlocked card and go to SWIPER shortly before the card is locked. 30 ms is
    // short enough for this wait; the 200 ms used in a later test isn't.
    mockNextResponse({ key: 'update_card_details', delayMs: 30 });
    hideSheet();
    await open({ acsTransactionId: 'acs-2' });
    await shows('CONTROL_ACTIVATION');
  });

  test('if the session ends while a card is unlocked for a purchase, a toast says that the card isn’t locked', async () => {
    await unlock();
    endSession();
    // Checked without `waitFor`, so the toast must appear while `endSession` is running.
    expect(say).toHaveBeenCalledWith(expect.stringContaining('isn’t locked'), 'long');
  });

  describe('after the app was closed', () => {
    // Imitates a restart by ending the session and signing in again. The sandbox records survive,
    // so `asha` still refers to the same cards.
    const closeApp = async () => {
      endSession();
      await signInAs('asha');
      await new CardDetailsList().refreshCardDetailList();
      // `endSession` shows a toast about the unlocked card. It is cleared here, so that the tests
      // see only what happens after the new login.
      say.mockClear();
    };

    test('a card that is still unlocked for a purchase is locked if the customer cancels the purchase', async () => {
      await unlock();
      await closeApp();
      await open();
      await shows('SWIPER');
      await warnOfUnlockedCards();
      // The sheet already shows a purchase for this card, so a warning would come too early: the
      // customer may still cancel, and then the card is locked.
      expect(say).not.toHaveBeenCalled();
      // The store has lost `unlocked` with the old session. The lock still works because the app
      // has also recorded the unlocked card outside the sheet's state.
      await sheet().authorizeTransaction(false, seen());
      expect(sheet().data.TRANSACTION_STATUS.lock).toEqual(VISA);
    });

    test('a card that the customer has unlocked in the card controls isn’t locked if they cancel a purchase', async () => {
      // The app is closed before the unlock request reaches the backend.
      mockNextResponse({ key: 'update_card_details', status: 0, delayMs: 300 });
      sheet().updateControls(seen());
      await waitFor(() => expect(requests('update_card_details')).toHaveLength(1));
      await closeApp();
      await open();
      await shows('CONTROL_ACTIVATION');
      hideSheet();
      // This unlock is the customer's own choice and doesn't belong to a purchase, so cancelling
      // acs-2 mustn't undo it.
      await changeLock('VISA', 'UNLOCK');
      await open({ acsTransactionId: 'acs-2' });
      await shows('SWIPER');
      await sheet().authorizeTransaction(false, seen());
      expect(status()).toBe('ACTIVE');
    });

    const warning = [STILL_UNLOCKED.text];
    const swipe = () => sheet().authorizeTransaction(true, seen());
    // Each row has the end of the test name, the toasts expected after the next login, and what
    // the customer does between the unlock and the closing of the app.
    test.each<[string, string[], () => unknown]>([
      ['hasn’t decided on the purchase', warning, () => {}],
      ['has approved the purchase', [], swipe],
      ['has cancelled the purchase', [], () => sheet().authorizeTransaction(false, seen())],
      ['has locked the card in the card controls', [], () => changeLock('VISA', 'LOCK')],
      [
        'has approved the purchase, but the approval never reached the backend',
        warning,
        () => {
          // `keepChanges` drops the record of the unlocked card as soon as the customer swipes. As
          // the decision doesn't arrive, `restoreChanges` stores the record again, and the warning
          // must appear.
          mockNextResponse({ key: 's2pAuthorize', status: 0 });
          return swipe();
        },
      ],
    ])('if the customer %s, the next login shows these warnings: %j', async (_, texts, decide) => {
      await unlock();
      await decide();
      await closeApp();
      await warnOfUnlockedCards();
      // The second call must stay silent. With the first row, two warnings instead of one would
      // fail the comparison.
      await warnOfUnlockedCards();
      expect(say.mock.calls.map(([text]) => text)).toEqual(texts);
    });
  });

  test('if the customer unlocks a card for a purchase but then uses another card instead, the first card is locked again', async () => {
    mockNextResponse({ key: 'update_card_details', delayMs: 300 });
    const unlocking = sheet().updateControls(seen());
    await waitFor(() => expect(requests('update_card_details')).toHaveLength(1));
    hideSheet();
    // Writes the state directly, as if the other card had been unlocked while the first request
    // was still running. The late result for the Visa card must still lead to its lock, although
    // the store now holds another card.
    useSwipeToPay.setState({
      unlocked: { network: 'RUPAY', unlocking: Promise.resolve({ isInForce: true }) },
    });
    await unlocking;
    await waitFor(() => expect(status()).toBe('SUSPENDED'));
  });

  test('if a card was unlocked again and has paid, the late response to an earlier unlock request doesn’t lock it', async () => {
    // The first unlock answers only after 400 ms. By then the same card has been unlocked a second
    // time for acs-2.
    mockNextResponse({ key: 'update_card_details', delayMs: 400 });
    const first = sheet().updateControls(seen());
    await waitFor(() => expect(requests('update_card_details')).toHaveLength(1));
    hideSheet();
    await open({ acsTransactionId: 'acs-2' });
    await shows('CONTROL_ACTIVATION');
    await unlock();
    await sheet().authorizeTransaction(true, seen());
    await first;
    // The card is also active before a wrong lock request could arrive, so the test has to give
    // such a request time before it checks.
    await sleep(200);
    expect(status()).toBe('ACTIVE');
  });

  test('if the request to lock the card again is lost, the next purchase can be approved and the card stays unlocked', async () => {
    await unlock();
    // Covers the lock request and its repetitions. `finishUndoing` tries the lock once more before
    // the next purchase; without that, a later repetition could lock the card after the customer
    // has unlocked it for acs-2.
    mockNextResponse({ key: 'update_card_details', status: 0, times: 3 });
    hideSheet();
    await open({ acsTransactionId: 'acs-2' });
    await shows('CONTROL_ACTIVATION');
    await unlock();
    await sheet().authorizeTransaction(true, seen());
    await sleep(200);
    expect([sheet().data.TRANSACTION_STATUS.status, status()]).toEqual(['APPROVED', 'ACTIVE']);
  });

  test('a card that the customer has unlocked in the card controls stays unlocked, even if the response to its last lock was lost', async () => {
    await unlock();
    // The backend locks the card, but the app doesn't learn of it. As the requests for the card's
    // status fail too, the app can't clear this up and still has an open lock request.
    mockNextResponse({ key: 'update_card_details', isLost: true });
    mockNextResponse({ key: 'cardStatus', status: 0, times: 99 });
    hideSheet();
    await waitFor(() => expect(status()).toBe('SUSPENDED'));
    // The customer's newer choice must replace the open lock request.
    await changeLock('VISA', 'UNLOCK');
    await open({ acsTransactionId: 'acs-2' });
    await shows('SWIPER');
    // Closing the sheet is the moment when changes are undone. This purchase has changed nothing,
    // so the card must stay as the customer left it.
    hideSheet();
    await sleep(200);
    expect(status()).toBe('ACTIVE');
  });

  test.each([
    ['locks the card again late', {}, VISA],
    ['refuses late to lock the card again', { status: 409 }, STILL_UNLOCKED],
  ])(
    'if the backend %s, the customer sees the cancelled purchase first, and then the card’s status',
    async (_, response, lock) => {
      await unlock();
      // `authorizeTransaction` waits for the lock only until `pause(MAX_WAIT_MS)` ends. With a
      // delay of 200 ms the pause wins, `undone` is undefined, and the sheet first shows the
      // decision alone.
      mockNextResponse({ key: 'update_card_details', delayMs: 200, ...response });
      await sheet().authorizeTransaction(false, seen());
      expect(sheet().data.TRANSACTION_STATUS).toEqual({ status: 'CANCELLED' });
      expect(say).not.toHaveBeenCalledWith(lock.text, 'long');
      await waitFor(() => expect(say).toHaveBeenCalledWith(lock.text, 'long'));
      // When the lock finally answers, the sheet adds the result to the purchase that it still
      // shows. The toast comes as well, because the customer may have closed the sheet by then.
      expect(sheet().data.TRANSACTION_STATUS).toEqual({ status: 'CANCELLED', lock });
    },
  );

  test('if a card can’t be locked again after a purchase, the customer sees that the card isn’t locked', async () => {
    await unlock();
    mockNextResponse({ key: 'update_card_details', status: 409 });
    await sheet().authorizeTransaction(false, seen());
    expect(sheet().data.TRANSACTION_STATUS.lock).toEqual(STILL_UNLOCKED);
  });

  test('if the session expires before the app can lock the card again, a toast warns that the card isn’t locked', async () => {
    await unlock();
    // The decision and the lock both need the session, so both fail. The card stays active and the
    // change goes back into the store through `restoreChanges`.
    endSessions();
    await sheet().authorizeTransaction(false, seen());
    expect([sheet().modalType, status()]).toEqual(['AUTH', 'ACTIVE']);
    expect(useSessionExpiry.getState().isExpired).toBe(false);
    // Closing the sheet instead of entering the PIN starts another attempt to lock the card. It
    // fails again, so the customer has to be told.
    hideSheet();
    await waitFor(() => expect(say).toHaveBeenCalledWith(expect.stringContaining('isn’t locked'), 'long'));
  });

  test('if the request to decline a purchase fails, the customer can unlock the card and approve the purchase instead', async () => {
    await unlock();
    // Only the decision is lost; the lock works. The card is therefore locked again while the
    // purchase still waits. Going back to SWIPER would offer a payment that the card can't make,
    // so `authorizeTransaction` calls `restart`, which checks the card anew.
    mockNextResponse({ key: 's2pAuthorize', status: 0 });
    await sheet().authorizeTransaction(false, seen());
    await shows('CONTROL_ACTIVATION');
    expect(sheet().data.CONTROL_ACTIVATION.title).toBe('Unlock your Visa card?');
  });

  test('if the customer cancels a purchase with a locked card, the card stays locked', async () => {
    // Cancelling is allowed on this step too. `unlocked` is undefined because nothing was changed,
    // so no lock request may be sent.
    await sheet().authorizeTransaction(false, seen());
    expect(requests('update_card_details')).toEqual([]);
    expect(sheet().data.TRANSACTION_STATUS).toEqual({ status: 'CANCELLED' });
  });
});

describe('switching on a control for a purchase', () => {
  // A currency other than rupees makes the purchase depend on the international control.
  const ABROAD = { currency: 'USD', amount: 40 };
  // Returns the domestic control first and the international one second, as stored in the sandbox.
  const isOn = () => {
    const { domestic, international } = controlsOf(asha, asha.cards[0].cardToken).controls;
    return [domestic.allowEcom, international.allowEcom];
  };
  const activate = async () => {
    await shows('CONTROL_ACTIVATION');
    await sheet().updateControls(seen());
    sheet().data.SUCCESS.successCallBack?.();
    await shows('SWIPER');
  };
  let say: jest.SpyInstance;
  beforeEach(async () => {
    say = jest.spyOn(toast, 'show').mockReturnValue();
    say.mockClear();
    const { domestic, international } = controlsOf(asha, asha.cards[0].cardToken).controls;
    // Both controls start switched off, so that a test can see exactly which of them the sheet
    // changes.
    domestic.allowEcom = false;
    international.allowEcom = false;
    await open(ABROAD);
    await activate();
    expect(isOn()).toEqual([false, true]);
  });

  test.each([
    [202, false, 'International usage of your Visa card is off again'],
    [409, true, 'International usage of your Visa card is still on. Please turn it off in card controls.'],
  ])(
    'after the customer has cancelled a purchase, the app switches international usage off again (status %i)',
    async (status, isStillOn, text) => {
      // Only the refusal is mocked. The 202 in the other row just appears in the test name,
      // because the sandbox answers normally there.
      if (isStillOn) mockNextResponse({ key: 'updateAuthControlsV4', status });
      await sheet().authorizeTransaction(false, seen());
      expect(sheet().data.TRANSACTION_STATUS).toEqual({
        status: 'CANCELLED',
        controls: [{ isOff: !isStillOn, text }],
      });
      expect(isOn()).toEqual([false, isStillOn]);
    },
  );

  test('if the request to switch international usage off again is lost, the app sends it once more', async () => {
    // `switchOffAgain` passes `isRetried` to `setControls`, so a request without an answer is sent
    // again.
    mockNextResponse({ key: 'updateAuthControlsV4', status: 0 });
    await sheet().authorizeTransaction(false, seen());
    expect(isOn()).toEqual([false, false]);
  });

  test('controls stay on for the next purchase with the same card, and are switched off if the customer closes the sheet', async () => {
    await open({ acsTransactionId: 'acs-2' });
    // acs-2 is in rupees and needs the domestic control. It becomes a second entry in `switchedOn`
    // beside the international one, and closing the sheet must undo both.
    await activate();
    expect(isOn()).toEqual([true, true]);
    hideSheet();
    await waitFor(() => expect(isOn()).toEqual([false, false]));
  });

  test('a control is switched off again if the next purchase uses another card, but stays on after a swipe', async () => {
    await open({ acsTransactionId: 'acs-2', cardNetwork: 'RUPAY' });
    // The Visa card's control was meant for the first purchase only, so it goes off although
    // nobody has cancelled anything.
    await waitFor(() => expect(isOn()).toEqual([false, false]));
    await open({ ...ABROAD, acsTransactionId: 'acs-3' });
    await activate();
    await sheet().authorizeTransaction(true, seen());
    hideSheet();
    // Gives a wrong request to switch the control off the time to arrive.
    await sleep(100);
    expect(isOn()).toEqual([false, true]);
  });

  test('a control stays on if the customer switches it on in the card controls', async () => {
    await open({ acsTransactionId: 'acs-2' });
    await shows('CONTROL_ACTIVATION');
    // The sheet's request is still running when the customer closes the sheet and switches on the
    // same control in the card controls.
    mockNextResponse({ key: 'updateAuthControlsV4', delayMs: 300 });
    const activating = sheet().updateControls(seen());
    hideSheet();
    const visa = await new CardDetailsList().getCard('VISA');
    await changeControls(visa, { domestic: { allowEcom: true } });
    await activating;
    // `switchOffAgain` skips the domestic control, because `isLatestSwitchOn` reports a newer
    // change. The international control has no newer change and goes off.
    await waitFor(() => expect(isOn()).toEqual([true, false]));
    // The state is already correct at this point, so the test waits to see whether a late request
    // still changes it.
    await sleep(100);
    expect(isOn()).toEqual([true, false]);
  });

  test('if the next purchase arrives while a control is being switched off, the sheet offers to switch it on again', async () => {
    // As with the lock, the sheet must wait until the control is off. Otherwise it would offer a
    // swipe for a purchase that the card then declines.
    mockNextResponse({ key: 'updateAuthControlsV4', delayMs: 30 });
    hideSheet();
    await open({ ...ABROAD, acsTransactionId: 'acs-2' });
    await activate();
    await sheet().authorizeTransaction(true, seen());
    expect(sheet().data.TRANSACTION_STATUS.status).toBe('APPROVED');
  });

  // The second row does nothing extra, because the test itself already opens a purchase with
  // another card.
  test.each([
    ['has closed', hideSheet],
    ['shows a purchase with another card', () => {}],
  ])(
    'if an approval never reached the backend and the sheet meanwhile %s, international usage is switched off again',
    async (_, moveOn) => {
      // Both answers have status 401, so the decision ends with EXPIRED and the changes have to be
      // restored.
      mockNextResponse({ key: 's2pAuthorize', status: 401, delayMs: 300 });
      mockNextResponse({ key: 's2pPendingTransaction', status: 401 });
      const approving = sheet().authorizeTransaction(true, seen());
      // The swipe has already emptied `switchedOn` through `keepChanges`, so opening this purchase
      // finds nothing to undo. Only `restoreChanges` can switch the control off, once the decision
      // has failed.
      await open({ acsTransactionId: 'acs-2', cardNetwork: 'RUPAY' });
      await shows('SWIPER');
      moveOn();
      await approving;
      await waitFor(() => expect(isOn()).toEqual([false, false]));
    },
  );

  test('the late result of an earlier purchase doesn’t replace what was switched on for the current purchase', async () => {
    mockNextResponse({ key: 's2pAuthorize', status: 401, delayMs: 300 });
    mockNextResponse({ key: 's2pPendingTransaction', status: 401 });
    const approving = sheet().authorizeTransaction(true, seen());
    await open({ acsTransactionId: 'acs-2' });
    // The international control is still on, so this switches on the domestic one for acs-2.
    await activate();
    // `restoreChanges` puts the international control back in front of the domestic one, instead
    // of overwriting the list. Cancelling acs-2 then finds both entries and switches both off.
    await approving;
    await sheet().authorizeTransaction(false, seen());
    expect(isOn()).toEqual([false, false]);
  });
});

// Amounts are rounded up to a multiple of ten: 1234.5 becomes 1240, while 1230 stays as it is. The
// 40 dollars are converted before the comparison and give 3400, so a dollar counts as about 85
// here.
test.each([
  ['a purchase in rupees', { amount: 1234.5 }, '1240', { domesticTransactionLimits: { ecomLimit: 1240 } }],
  [
    'a purchase of a round amount',
    { amount: 1230 },
    '1230',
    { domesticTransactionLimits: { ecomLimit: 1230 } },
  ],
  [
    'a purchase in dollars',
    { amount: 40, currency: 'USD' },
    '3400',
    { internationalTransactionLimits: { ecomLimit: 3400 } },
  ],
])(
  'if a card limit is too low for %s, the approval sheet offers to increase the limit to the amount, rounded up',
  async (_, details, offered, sent) => {
    const { transactionLimits, token } = limitsOf(asha);
    transactionLimits.domesticTransactionLimits.ecomLimit = 1000;
    // 40 is far below 1000, so the third row reaches the limit step only if the sheet compares the
    // converted amount.
    transactionLimits.internationalTransactionLimits.ecomLimit = 1000;
    await open(details);
    await shows('TRANSACTION_LIMIT');
    expect(sheet().limit.value).toBe(offered);
    // The sheet only suggests the new limit. The request must wait for the customer's
    // confirmation.
    expect(requests('velocityPutListV2')).toEqual([]);

    await sheet().updateTransactionLimit(offered, seen());
    // The offered text, such as "1240", is sent as a number. The body contains just the limit for
    // the purchase's currency, so the other limits aren't touched.
    expect(requests('velocityPutListV2')).toEqual([
      expect.objectContaining({
        path: expect.stringContaining(token),
        body: { transactionLimits: sent },
      }),
    ]);
    sheet().data.SUCCESS.successCallBack?.();
    await shows('SWIPER');
  },
);

test.each(['cardAuthControlsList', 's2pVelocityControls'])(
  'the customer can still approve or cancel the purchase if the request %s fails',
  async (key) => {
    // These requests only check in advance whether the card can pay. If one fails, the decision is
    // left to the customer.
    mockNextResponse({ key, status: 500 });
    await open();
    await shows('SWIPER');
  },
);

// Each row has a different answer to the increase: applied but not confirmed, not received, and
// refused. They lead to `goOn`, `checkAgain` and `failStep` in `changeInStep`. The last column
// lists the expected toasts.
test.each<[string, object, ModalType, string[]]>([
  ['is shown as saved if only the response was lost', { isLost: true }, 'SUCCESS', []],
  [
    'can be confirmed again if the request never reached the backend',
    { status: 0 },
    'TRANSACTION_LIMIT',
    [SETTING_UNKNOWN],
  ],
  [
    'isn’t shown as saved if the backend refuses it',
    { status: 409 },
    'SWIPER',
    ['We couldn’t increase your limit. This purchase may be declined.'],
  ],
])('the increase of a card limit for a purchase %s', async (_, answer, step, told) => {
  const say = jest.spyOn(toast, 'show').mockImplementation(() => {});
  say.mockClear();
  limitsOf(asha).transactionLimits.domesticTransactionLimits.ecomLimit = 1000;
  await open();
  await shows('TRANSACTION_LIMIT');
  mockNextResponse({ key: 'velocityPutListV2', ...answer });
  await sheet().updateTransactionLimit(1240, seen());
  await shows(step);
  // `told` is the last column of the table here and hides the helper of the same name.
  expect(say.mock.calls.map(([text]) => text)).toEqual(told);
});

test('if the app fails to switch on a card’s online payments during a purchase, the customer sees an error message', async () => {
  const say = jest.spyOn(toast, 'show').mockImplementation(() => {});
  controlsOf(asha, asha.cards[0].cardToken).controls.domestic.allowEcom = false;
  await open();
  await shows('CONTROL_ACTIVATION');
  mockNextResponse({ key: 'updateAuthControlsV4', status: 409 });
  await sheet().updateControls(seen());
  // A refused change leads to the swipe step, so the customer can still try the purchase or cancel
  // it.
  expect(sheet().modalType).toBe('SWIPER');
  expect(say).toHaveBeenLastCalledWith(expect.stringMatching(/^We couldn’t activate your card/), 'long');
});

test('if the main card holder has locked online payments, a family member’s approval sheet shows who has locked them', async () => {
  // Replaces the customer from `beforeEach`, so the card list has to be loaded again for the new
  // one.
  const neel = await signInAs('neel');
  await new CardDetailsList().refreshCardDetailList();
  const { domestic } = controlsOf(neel, neel.cards[0].cardToken).controls;
  Object.assign(domestic, { allowEcom: false, ecomLockedByParent: true });
  await open();
  await shows('CONTROL_ACTIVATION');
  expect(sheet().data.CONTROL_ACTIVATION.title).toBe('Locked by Savita Rao');
  // The main card holder releases the lock while the sheet is open, but online payments are still
  // off.
  domestic.ecomLockedByParent = false;
  // The button only checks again while another person's lock is shown. The sheet now finds a
  // control that the family member may change, and asks for consent before it sends anything.
  await sheet().updateControls(seen());
  expect(sheet().data.CONTROL_ACTIVATION.title).toBe('Activate Online Transactions');
  expect(requests('updateAuthControlsV4')).toEqual([]);
});

test('if a purchase is above a family member’s limit, the approval sheet names the main card holder who set the limit', async () => {
  const neel = await signInAs('neel');
  await new CardDetailsList().refreshCardDetailList();
  // The limits are stored with the main card holder's account, not with the family member.
  const { domesticTransactionLimits } = limitsOf(accountOf(neel)).transactionLimits;
  domesticTransactionLimits.ecomLimit = 1000;
  await open();
  await shows('CONTROL_ACTIVATION');
  expect(sheet().data.CONTROL_ACTIVATION.title).toBe('Above the limit set by Savita Rao');
  // Raised by the main card holder while the sheet is open. The button then loads the limits again
  // and goes on without sending an increase of its own.
  domesticTransactionLimits.ecomLimit = 50000;
  await sheet().updateControls(seen());
  await shows('SWIPER');
  expect(requests('velocityPutListV2')).toEqual([]);
});

test('a late response for an earlier purchase doesn’t change the sheet for approving the current purchase', async () => {
  controlsOf(asha, asha.cards[0].cardToken).controls.international.allowEcom = false;
  // Only the first purchase depends on the international control. Its answer arrives after 60 ms,
  // when the sheet already shows acs-2, and must not lead to an offer to activate that control.
  mockNextResponse({ key: 'cardAuthControlsList', delayMs: 60 });
  await open({ currency: 'USD', amount: 40, emiDetails: emiOffer() });
  await open({ acsTransactionId: 'acs-2', merchantName: 'Second' });
  await shows('SWIPER');
  await new Promise((resolve) => setTimeout(resolve, 120));
  expect(sheet()).toMatchObject({
    modalType: 'SWIPER',
    transactionData: { acsTransactionId: 'acs-2', merchantName: 'Second', emiDetails: null },
  });
});

test('if a new purchase appears while the customer swipes to approve another purchase, neither purchase is approved', async () => {
  await open();
  await shows('SWIPER');
  const first = seen();
  await open({ acsTransactionId: 'acs-2' });
  await shows('SWIPER');
  // The id is that of the first purchase, so `isAsked` rejects the swipe although the step is the
  // right one.
  await sheet().authorizeTransaction(true, first);
  hideSheet();
  await sheet().authorizeTransaction(true, seen());
  expect(told()).toEqual([]);
  // `hideSheet` leaves the step at SWIPER, so the second swipe has the right step and the right
  // id. Only the check of `isVisible` stops it.
  expect(sheet().modalType).toBe('SWIPER');
});

test('while the app is sending the customer’s approval of a purchase, the sheet for this purchase doesn’t open again', async () => {
  await open();
  await shows('SWIPER');
  mockNextResponse({ key: 's2pAuthorize', delayMs: 60, status: 409 });
  const approving = sheet().authorizeTransaction(true, seen());
  await open({ acsTransactionId: 'acs-2' });
  // The id of acs-1 has been in `decided` since the swipe, so this call changes nothing and the
  // sheet keeps showing acs-2.
  await open();
  expect(seen()).toBe('acs-2');
  const say = jest.spyOn(toast, 'show');
  await approving;
  // The sheet shows another purchase. A toast must still tell the customer about the failure.
  expect(say).toHaveBeenCalledWith(
    'Please check your transactions to see if your purchase at Blue Lantern Books went through',
    'long',
  );
  // The failed decision has removed acs-1 from `decided`, so the customer can decide on it again.
  await open();
  expect(seen()).toBe('acs-1');
});

test('the notification about a purchase disappears after the decision, unless the store has already asked again', async () => {
  const ask = async (acsTransactionId: string) => {
    await showNotice(readTransaction(purchase({ acsTransactionId })));
    await open({ acsTransactionId });
    await shows('SWIPER');
  };
  await ask('acs-1');
  // The delay lets the notification for acs-2 appear before the decision on acs-1 is complete.
  mockNextResponse({ key: 's2pAuthorize', delayMs: 60 });
  const cancelling = sheet().authorizeTransaction(false, seen());
  await ask('acs-2');
  await cancelling;
  // `removeNotice` receives the decided purchase and the one now on the sheet. It must leave the
  // notification in place, because it now belongs to acs-2.
  expect(phone.shownNotifications).toMatchObject([{ data: { transactionId: 'acs-2' } }]);
  await sheet().authorizeTransaction(false, seen());
  expect(phone.shownNotifications).toEqual([]);
});

test('if the session ends before the customer has approved or declined a purchase, the app asks again after the next login', async () => {
  const ask = async () => {
    approvalChannel.emitEvent('open', readTransaction(purchase()));
    await sheet().startFlow(takeApprovalRequest()?.transaction);
    await shows('SWIPER');
  };
  await ask();
  endSession();
  expect(sheet().isVisible).toBe(false);
  // The open purchase becomes a request again when the session ends, so it isn't lost with the
  // sheet.
  expect(takeApprovalRequest()?.transaction?.acsTransactionId).toBe('acs-1');

  await signInAs('asha');
  await new CardDetailsList().refreshCardDetailList();
  await ask();
  await sheet().authorizeTransaction(false, seen());
  endSession();
  expect(takeApprovalRequest()).toBeUndefined();

  // The session ends while the decision is being sent, so the customer must not be asked again.
  await signInAs('asha');
  await new CardDetailsList().refreshCardDetailList();
  await ask();
  mockNextResponse({ key: 's2pAuthorize', delayMs: 60 });
  // Not awaited, so the session ends during the request. The id is added to `decided` before
  // sending, and that already counts as an answer.
  sheet().authorizeTransaction(true, seen());
  endSession();
  expect(takeApprovalRequest()).toBeUndefined();
});

test('if the customer closes the approval sheet for a purchase while the sheet is loading, it stays closed', async () => {
  mockNextResponse({ key: 's2pVelocityControls', delayMs: 60 });
  await open();
  await waitFor(() => expect(requests('s2pVelocityControls')).toHaveLength(1));
  sheet().clean();
  // Waits longer than the 60 ms delay, so that the late response has arrived before the check.
  await new Promise((resolve) => setTimeout(resolve, 120));
  expect(sheet()).toMatchObject({ isVisible: false, modalType: 'DEFAULT' });
  await open();
  expect(sheet().data.LOADER.title).toBe('Getting Your Details');
});

test('a second push message about the same purchase doesn’t restart the sheet for approving the purchase', async () => {
  await open();
  await shows('SWIPER');
  await open();
  expect(sheet().modalType).toBe('SWIPER');
  // Both push messages are logged, although the second one has no effect on the sheet.
  expect(events().filter((event) => event === 'SWIPE_TO_PAY_INVOKED')).toHaveLength(2);

  sheet().clean();
  await signInAs('kavya');
  await open();
  expect(sheet().isVisible).toBe(false);
  expect(requests('cardAuthControlsList')).toHaveLength(1);
});

test('if no purchase is passed to the approval sheet, the sheet loads the newest pending purchase', async () => {
  const say = jest.spyOn(toast, 'show').mockImplementation(() => {});
  // Without an argument, `startFlow` asks the backend. Having no purchase and failing to load one
  // keep the sheet closed or show an error with different texts, so the customer knows whether
  // trying again makes sense.
  await sheet().startFlow();
  expect(sheet().isVisible).toBe(false);
  expect(say).toHaveBeenLastCalledWith('You have no purchase to approve.', 'long');
  mockNextResponse({ key: 's2pPendingTransaction', status: 500 });
  await sheet().startFlow();
  expect(say).toHaveBeenLastCalledWith('We couldn’t load your purchase. Please try again.', 'long');
  mockNextResponse({
    key: 's2pPendingTransaction',
    status: 200,
    body: purchase({ merchantName: 'Waiting' }),
  });
  await sheet().startFlow();
  expect(sheet().transactionData.merchantName).toBe('Waiting');
});
