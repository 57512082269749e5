/*
 * Chooses the logo of a UPI tile by the flow in the tile's redirect value. The elements are built
 * once when the module loads, and each call returns the same ones.
 */
import type { ReactElement } from 'react';
import { checkInNested } from '../../../core/helpers/lookups';
import { Icon } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';
import { drawNetworkLogo } from '../../card/details/networkLogo';
import { type ProcessType, processTypes } from '../bridge/upiEnums';
import { UpiLogo } from './UpiLogo';

/**
 * Shared by the four flows without a logo of their own.
 */
const upi = <UpiLogo height={16} />;

/** Logos of the UPI tile on the home page, by the UPI flow that the tile starts. */
const LOGOS: Readonly<Partial<Record<ProcessType, ReactElement | null>>> = {
  [processTypes.SCAN_AND_PAY]: <Icon name="qr-code-scanner" size={28} color={THEME.dark_blue_text} />,
  [processTypes.RUPAY_SETUP]: drawNetworkLogo('RUPAY', 'COLORED', 11),
  [processTypes.SETUP]: upi,
  [processTypes.RUPAY_UPI_SETUP]: upi,
  [processTypes.LINK_RUPAY]: upi,
  [processTypes.REACTIVATE_UPI]: upi,
};

/**
 * Returns null if the tile has no redirect value or its flow isn't in `LOGOS`. The type argument
 * below doesn't check the value at runtime, so a text outside `ProcessType` also ends up as null.
 */
export function getLogo(tile: unknown): ReactElement | null {
  const process = checkInNested<ProcessType>('redirectionAction.redirectValue', tile, true);
  return (process && LOGOS[process]) ?? null;
}
