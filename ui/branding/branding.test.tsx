/*
 * Checks how the logo functions choose a logo when a code, a colour or a network is unknown or
 * left out, and when `BrandAndBankContainer` shows its caption. Some tests write to the shared
 * `GLOBAL_DATA`, so they set the values they need before rendering.
 */
import { render, screen } from '@testing-library/react-native';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { crashReports } from '../../platform/crashReports';
import { BrandAndBankContainer } from './BrandAndBankContainer';
import { getBankLogo, getBankLogoAspect } from './getBankLogo';
import { getNetworkLogo } from './getNetworkLogo';

test('`getBankLogo` returns an empty box for an unknown bank code and reports the error', () => {
  const record = jest.spyOn(crashReports, 'record');
  // Every plain object inherits `toString`, so a lookup without an own-property check would find a
  // function instead of no bank.
  render(getBankLogo('toString', 'black', { width: 80, height: 20 }));
  expect(screen.root).toHaveStyle({ width: 80, height: 20 });
  expect(screen.root.children).toHaveLength(0);
  expect(record).toHaveBeenCalledWith(expect.stringMatching(/^Error in bankLogos toString \| black \| /));
  expect(getBankLogoAspect('toString')).toBe(1);
});

test('`getBankLogo` returns the default logo if the requested colour is unknown', () => {
  // Colour names are case-sensitive, so "WHITE" is unknown. The default differs by bank: it equals
  // the black logo for SIB, but not for SBM.
  expect(getBankLogo('SIB', 'WHITE')).toEqual(getBankLogo('SIB', 'black'));
  expect(getBankLogo('SBM', 'WHITE')).not.toEqual(getBankLogo('SBM', 'black'));
  expect(getBankLogo('FED', 'purple')).toEqual(getBankLogo('ZARA', 'black'));
});

test.each([
  ['SBM', 0],
  ['FED', 1],
])('`showIssuedBy={false}` hides the text "Issued By" only for the bank SBM: %s', (bankCode, captions) => {
  GLOBAL_DATA.bankCode = bankCode;
  render(<BrandAndBankContainer showIssuedBy={false} />);
  expect(screen.queryAllByText('Issued By')).toHaveLength(captions);
  expect(screen.getByText('Managed By')).toBeOnTheScreen();
});

test('`getNetworkLogo` returns the logo of the customer’s card network if no network is given', () => {
  const nameOf = (network?: string) => {
    render(getNetworkLogo(undefined, network, 20));
    const name = screen.getByRole('img').props['aria-label'];
    screen.unmount();
    return name;
  };
  // Must come before the assignment below, because it relies on the network that the session
  // starts with.
  expect(nameOf()).toBe('Visa');
  GLOBAL_DATA.network = 'RUPAY';
  expect(nameOf()).toBe('RuPay');
  // The session still holds "RUPAY" here, which shows that an argument takes priority.
  expect(nameOf('MASTER_CARD')).toBe('Mastercard');
});
