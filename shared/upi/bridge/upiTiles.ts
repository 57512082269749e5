import { checkInNested } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { palette } from '../../../ui/theme/palette';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import { sdkEnums } from '../../paymentSdk/sdkMessages';
import type { ExploreButton } from '../explore/ExploreService';
import { upiSession } from './sessionToken';
import { type ProcessType, processTypes, UPI_TILE } from './upiEnums';

export interface UpiTile extends ExploreButton {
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

/** Tiles that start the steps of the UPI setup, or a payment. The customer only sees the tile for their next step. */
export const upiObjects = {
  SETUP: tile(processTypes.SETUP, 'Set up UPI'),
  SCAN_AND_PAY: tile(processTypes.SCAN_AND_PAY, 'Scan & Pay'),
  REACTIVATE_UPI: tile(processTypes.REACTIVATE_UPI, 'Use UPI on this phone'),
  RUPAY_SETUP: tile(processTypes.RUPAY_SETUP, 'Get RuPay card'),
  RUPAY_UPI_SETUP: tile(processTypes.RUPAY_UPI_SETUP, 'Set up UPI'),
  LINK_RUPAY: tile(processTypes.LINK_RUPAY, 'Link RuPay card'),
};

const isUpiOnly = () => GLOBAL_DATA.skipToUpi === 'APPROVED';

async function canGetRupayCard(): Promise<boolean> {
  if (isUpiOnly() || !RupayActivation.config.rupayEnabled) return false;
  return ['INACTIVE', 'NOT_CREATED'].includes(await RupayActivation.getRupayCard());
}

async function ownTile(): Promise<UpiTile | null> {
  const { upiEnabled } = RupayActivation.config;
  const upi = upiEnabled ? await RupayActivation.getUpiState() : RupayActivation.state.NOT_ELIGIBLE;
  if (upi === 'ACTIVATED') return upiObjects.SCAN_AND_PAY;
  const isWithRupay = await canGetRupayCard();
  if (upi === 'SETUP') return isWithRupay ? upiObjects.RUPAY_UPI_SETUP : upiObjects.SETUP;
  return isWithRupay ? upiObjects.RUPAY_SETUP : null;
}

/** Returns the UPI tile for the customer's UPI status in the backend. Null if the customer can't use UPI. */
export async function getQuorvelUpiState() {
  const own = await ownTile();
  return own && { id: UPI_TILE, active: true, order: 0, tag: 'New', ...own };
}

/** Returns the tile for the customer's next step, for example to set up UPI on this phone or to link the RuPay card. */
async function nextStep(): Promise<UpiTile> {
  const [{ status: device }, upi, rupay, link] = await Promise.all([
    upiSession.ensureData(),
    RupayActivation.getUpiState(),
    isUpiOnly() ? 'NOT_ELIGIBLE' : RupayActivation.getRupayState(),
    isUpiOnly() ? 'NOT_AVAILABLE' : RupayActivation.isRupayLinkedToUpi(),
  ]);
  if (device === 'BOUND') return upiObjects.SETUP;
  if (device === 'FRESH' && upi === 'ACTIVATED') return upiObjects.REACTIVATE_UPI;
  if (rupay === 'NOT_ELIGIBLE') return device === 'FRESH' ? upiObjects.SETUP : upiObjects.SCAN_AND_PAY;
  const { isSwitchLive } = RupayActivation.config;
  if (isSwitchLive && link !== 'LINKED') return upiObjects.LINK_RUPAY;
  if (rupay === 'SETUP') return isSwitchLive ? upiObjects.RUPAY_UPI_SETUP : upiObjects.RUPAY_SETUP;
  return device === 'LINKED' ? upiObjects.SCAN_AND_PAY : upiObjects.SETUP;
}

/**
 * Returns the tile for the customer's next UPI step, such as the setup. Unlike `getQuorvelUpiState`, checks the UPI
 * state of this phone. Returns undefined if the state can't be loaded.
 */
export async function getRupayUPIState(): Promise<UpiTile | undefined> {
  try {
    return await nextStep();
  } catch (error) {
    sendErrorToFirebase('ERROR IN GET_UPI_RUPAY_STATE');
    const lacksPermission =
      checkInNested('data.errorCode', error, true) === sdkEnums.errorCodes.NO_PERMISSIONS;
    return lacksPermission ? upiObjects.SETUP : undefined;
  }
}

/** Logs which UPI tile the home page shows. `own` is null if there is no UPI tile. */
export function fireDashboardEvent(own: Partial<ExploreButton> | null): void {
  const { upiEnabled, rupayEnabled } = RupayActivation.config;
  EventLogger.statusEvent({
    statusKey: EventLogger.upiEventName,
    statusValue: 'DASHBOARD_BUTTON',
    ...own?.redirectionAction,
    upiEnabled,
    rupayEnabled,
  });
}
