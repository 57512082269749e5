/*
 * Runs the card controls against the sandbox backend, from the request through to the sandbox's
 * own records, and feeds hand-made answers to the validators. The recurring rule is that a change
 * needs a token from an earlier read: own-card and account tokens are kept by `CardControls`,
 * while the caller passes the one for a family member's card. Each test starts signed in as asha.
 */
import { controlsOf } from '../../sandbox/records/cardControl';
import { mockNextResponse, personNamed, requests, signInAs } from '../../sandbox/testing';
import { CardDetailsList } from '../card/details/CardDetailsList';
import { CardControls, controlsOfCard } from './CardControls';
import type { FamilyControl } from './familyControls';

const { cardControlsValidator: validator } = CardControls;
const cards = new CardDetailsList();
beforeEach(async () => {
  await signInAs('asha');
  await cards.refreshCardDetailList();
});

test('the controls of a card can only be changed after the app has loaded them', async () => {
  const [visa, rupay] = await Promise.all([cards.getCard('VISA'), cards.getCard('RUPAY')]);
  const change = { controls: { domestic: { allowEcom: false } } };
  expect(await controlsOfCard(visa).getCardControls({ validator })).toEqual(
    controlsOf(personNamed('asha'), visa.cardToken).controls,
  );
  // Only the VISA controls have been read so far. Tokens are stored per network, so that read
  // doesn't unlock changes to the RUPAY card.
  await expect(controlsOfCard(rupay).setCardControls(change)).rejects.toThrow('Token not found');
  // The token is looked up before the request is built, so a missing one means that nothing is
  // sent.
  expect(requests('updateAuthControlsV4')).toEqual([]);

  // `controlsOfCard` makes a new object for each call. The token still carries over, because the
  // store belongs to the module and not to the object.
  await controlsOfCard(rupay).getCardControls({ validator });
  await controlsOfCard(rupay).setCardControls(change);
  const [sent] = requests('updateAuthControlsV4');
  // The path ends with the token from the controls response, not with the card's own token `ct-r`.
  expect(sent).toMatchObject({ path: expect.stringMatching(/\/ctl-ct-r$/), body: change });
  expect(sent.headers['network-mode']).toBe('RUPAY');
  expect(controlsOf(personNamed('asha'), 'ct-r').controls.domestic.allowEcom).toBe(false);
});

test('controls for the whole account, such as Swipe to Pay, can be changed only after they have been loaded', async () => {
  const change = { controls: { generic: { allowSwipeToPay: false } } };
  await expect(CardControls.setGenericControls(change)).rejects.toThrow('Token not found');
  const { allowSwipeToPay } = await CardControls.getGenericControls({
    validator: CardControls.genericControlsValidator,
  });
  expect(allowSwipeToPay).toBe(true);
  await CardControls.setGenericControls(change);
  // Account-wide controls belong to no single card, so the request carries no network header. The
  // rejected call above sent nothing, which makes this change the first request.
  expect(requests('updateAuthControlsV4')[0].headers['network-mode']).toBeUndefined();
});

test('if a response contains no card controls, the error names the missing field', async () => {
  const card = await cards.getCard('VISA');
  // The entry has a token but no `controls`, so the error must name just the field that is absent.
  mockNextResponse({ key: 'cardAuthControlsList', status: 200, body: { authControl: [{ token: 't' }] } });
  await expect(controlsOfCard(card).getCardControls({ validator })).rejects.toThrow('controls is missing');
});

test.each<[FamilyControl, object, keyof ReturnType<typeof CardControls.familyAuthControlValidator>]>([
  // A new card of a family member has only one lock of the main card holder: on international use. This case removes
  // that lock. The other cases set a lock.
  [
    'allowInternational',
    { international: { allowEcom: true, allowContactless: true, allowATM: true, allowPOS: true } },
    'internationalLockedByParent',
  ],
  ['allowEcom', { domestic: { allowEcom: false } }, 'ecomLockedByParent'],
  [
    'allowDebit',
    { domestic: { allowDebit: false }, international: { allowDebit: false } },
    'debitLockedByParent',
  ],
])(
  'the main card holder can lock or unlock %s on a family member’s card',
  async (allowKeyName, controls, lock) => {
    await signInAs('savita');
    const [{ cardToken }] = personNamed('neel').cards;
    // Used before and after the change: the first read also supplies `parentAuthControlToken`,
    // without which the change is rejected.
    const read = () =>
      CardControls.getFamilyAuthControls({ cardToken, validator: CardControls.familyAuthControlValidator });
    const before = await read();
    // Matches the starting state of the sandbox card: international use is locked, online payments
    // and debit are not.
    const isLocked = allowKeyName === 'allowInternational';
    expect(before[lock]).toBe(isLocked);
    // `isLockedByParent` is the current state, not the wanted one. Passing true for international
    // use therefore sends `true` for all four channels, and passing false for `allowEcom` sends
    // `false`.
    await CardControls.setFamilyCardControls({
      token: before.parentAuthControlToken,
      network: 'VISA',
      allowKeyName,
      isLockedByParent: isLocked,
    });
    expect(requests('family_auth_control_modify')[0].body).toEqual({ controls });
    // Reads the controls again, so the flipped lock comes from the backend's answer and not from a
    // local copy.
    expect((await read())[lock]).toBe(!isLocked);
  },
);

test('card controls are also parsed if the backend sends their flags as strings', () => {
  // `limit` is there to show that a value which isn't a boolean flag is dropped, while "true" and
  // "false" become booleans.
  const domestic = { allowEcom: 'true', ecomLocked: 'false', limit: '5', ecomLockedByParent: 'true' };
  const answer = { authControl: [{ token: 't', controls: { domestic } }] };
  expect(CardControls.cardControlsValidator(answer).controls).toEqual({
    domestic: { allowEcom: true, ecomLocked: false, ecomLockedByParent: true },
  });
  expect(CardControls.familyAuthControlValidator(answer).ecomLockedByParent).toBe(true);
});

test('international use of a card counts as locked only if every payment channel is locked', () => {
  // Three of the four channels are locked and POS has no flag. A missing flag must count as
  // unlocked, so the result is false.
  const international = {
    ecomLockedByParent: true,
    contactlessLockedByParent: true,
    atmLockedByParent: true,
  };
  const answer = { authControl: [{ controls: { international } }] };
  expect(CardControls.familyAuthControlValidator(answer).internationalLockedByParent).toBe(false);
});
