/** The channels that a card can be used through, by the flag that allows each. */
export const controlNames = {
  allowEcom: { icon: 'Ecom', name: 'Online', use: 'online payments' },
  allowPOS: { icon: 'POS', name: 'In stores', use: 'card payments in stores' },
  allowContactless: { icon: 'Contactless', name: 'Contactless', use: 'contactless payments' },
  allowATM: { icon: 'ATM', name: 'ATM', use: 'ATM withdrawals' },
  allowBharatQR: { icon: 'BharatQR', name: 'Merchant QR', use: 'payments by merchant QR' },
  allowInternational: { icon: 'Ecom', name: 'International', use: 'payments' },
} as const;

export type ChannelControl = keyof typeof controlNames;
/**
 * The last three have no entry in `controlNames`, so a lookup there needs `isChannel` first.
 */
export type Control = ChannelControl | 'lock' | 'swipeToPay' | 'advancedControl';

/**
 * Looks at own keys only, so an inherited name such as 'toString' doesn't pass.
 */
export const isChannel = (control: Control): control is ChannelControl =>
  Object.hasOwn(controlNames, control);

/** What the sheet asks before a control changes; `isOn` is its value now. */
export function confirmationOf(control: Control, isOn: boolean, isDomestic: boolean) {
  // `isOn` means here that the card is usable, so true asks about locking. The region plays no
  // part in this question.
  if (control === 'lock')
    return isOn
      ? { header: 'Lock your Quorvel?', subheader: 'Every payment is declined until you unlock it.' }
      : { header: 'Unlock your Quorvel?', subheader: 'You can pay with your card again at once.' };
  // 'swipeToPay' and 'advancedControl' share the fallback.
  const use = isChannel(control) ? controlNames[control].use : 'advanced controls';
  // 'allowATM' abroad gives "international ATM withdrawals", and with `isOn` true the sheet says
  // "We will decline international ATM withdrawals."
  const what = `${isDomestic ? 'domestic' : 'international'} ${use}`;
  return isOn
    ? { header: `Are you sure you want to deactivate ${what}?`, subheader: `We will decline ${what}.` }
    : { header: `Reactivate ${what}`, subheader: `We will approve ${what} again.` };
}
