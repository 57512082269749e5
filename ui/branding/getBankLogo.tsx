import { View } from 'react-native';
import { type BankCode, PRODUCT_CONSTANTS } from '../../core/records/PRODUCT_CONSTANTS';
import { crashReports } from '../../platform/crashReports';
import { FULL_SIZE, type LogoSize, WordMark } from './WordMark';
import { wordMarks } from './wordMarks';

interface BankLogo {
  aspectRatio: number;
  /** True if the bank has the same logo for light and dark pages. */
  single?: true;
}

const logos: Record<BankCode, BankLogo> = {
  SBM: { aspectRatio: 3.6895943562610225 },
  ZARA: { aspectRatio: 2.801663652802893 },
  SIB: { aspectRatio: 2.818635365970035, single: true },
  FED: { aspectRatio: 4.000070556692302, single: true },
  BOB: { aspectRatio: 5.391472868217054 },
  IDIB: { aspectRatio: 3.1399741606293032, single: true },
  CSB: { aspectRatio: 2.9754525167369206, single: true },
};

const names: Partial<Record<BankCode, string>> = PRODUCT_CONSTANTS.bankName;
const isBank = (code: unknown): code is BankCode => typeof code === 'string' && Object.hasOwn(logos, code);

/** Returns the logo of the issuing bank, or an empty box if the bank is unknown. */
export function getBankLogo(
  bankCode: unknown = 'ZARA',
  colour: unknown = 'black',
  size: LogoSize = FULL_SIZE,
) {
  try {
    if (!isBank(bankCode)) throw new Error('The bank code is unknown');
    if (typeof colour !== 'string') throw new Error('The colour is not a string');
    const wanted = colour.toLowerCase();
    const isKnownColour = wanted === 'white' || wanted === 'black';
    const code = isKnownColour ? bankCode : 'ZARA';
    const { aspectRatio, single } = logos[code];
    return (
      <WordMark
        path={wordMarks[code]}
        name={names[code] ?? code}
        aspectRatio={aspectRatio}
        colour={single ? 'plate' : wanted === 'white' ? 'white' : 'black'}
        size={size}
      />
    );
  } catch (error) {
    crashReports.record(`Error in bankLogos ${bankCode} | ${colour} | ${JSON.stringify(size)}, ${error}`);
    return <View style={size} />;
  }
}

/** Returns the width of a bank's logo divided by its height, or 1 if the bank is unknown. */
export const getBankLogoAspect = (bankCode: unknown): number =>
  isBank(bankCode) ? logos[bankCode].aspectRatio : 1;
