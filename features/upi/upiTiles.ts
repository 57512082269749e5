/*
 * Chooses the single UPI tile to offer, from the state of UPI and of the RuPay card.
 * `getQuorvelUpiState` asks `ownTile` for the choice and adds the fields that are the same for
 * each tile. The card is looked up only when the UPI state leaves the choice open.
 */
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { palette } from '../../ui/theme/palette';
import { RupayActivation } from '../card/rupay/RupayActivation';
import type { ExploreButton } from './explore/ExploreService';
import { type ProcessType, processTypes } from './upiEnums';

interface UpiTile extends ExploreButton {
  title: string;
  backgroundColor: string;
  textColor: string;
  textAlign: 'left' | 'center';
}

const tile = (process: ProcessType, title: string): UpiTile => ({
  title,
  backgroundColor: palette.blueTint,
  textColor: palette.deepBlue,
  textAlign: 'center',
  redirectionAction: { redirectType: 'UPI', redirectValue: process },
});

/** How UPI can stand, each with the flow that a press starts. */
const upiObjects = {
  SETUP: tile(processTypes.SETUP, 'Set up UPI'),
  SCAN_AND_PAY: tile(processTypes.SCAN_AND_PAY, 'Scan & Pay'),
  RUPAY_SETUP: tile(processTypes.RUPAY_SETUP, 'Get RuPay card'),
  RUPAY_UPI_SETUP: tile(processTypes.RUPAY_UPI_SETUP, 'Set up UPI'),
};

async function canGetRupayCard(): Promise<boolean> {
  // These checks need no request, so they come before the card is fetched.
  if (GLOBAL_DATA.skipToUpi === 'APPROVED' || !RupayActivation.config.rupayEnabled) return false;
  return ['INACTIVE', 'NOT_CREATED'].includes(await RupayActivation.getRupayCard());
}

async function ownTile(): Promise<UpiTile | null> {
  const { upiEnabled } = RupayActivation.config;
  // With UPI switched off its state isn't fetched, and only the card can still give a tile.
  const upi = upiEnabled ? await RupayActivation.getUpiState() : RupayActivation.state.NOT_ELIGIBLE;
  if (upi === 'ACTIVATED') return upiObjects.SCAN_AND_PAY;
  const isWithRupay = await canGetRupayCard();
  // For example, SETUP with a card that is INACTIVE gives `RUPAY_UPI_SETUP`. The same card with
  // UPI not eligible gives `RUPAY_SETUP`, and without such a card nothing is offered.
  if (upi === 'SETUP') return isWithRupay ? upiObjects.RUPAY_UPI_SETUP : upiObjects.SETUP;
  return isWithRupay ? upiObjects.RUPAY_SETUP : null;
}

/** The tile that says how UPI stands by the backend's word; null where there is nothing to offer. */
export async function getQuorvelUpiState() {
  const own = await ownTile();
  // `own` is spread last, so a tile's own fields would win over these defaults.
  return own && { id: 'QuorvelUPI', active: true, order: 0, tag: 'New', ...own };
}
