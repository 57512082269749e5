import type { CardNetwork } from '../../../../core/records/PRODUCT_CONSTANTS';
import { parentsName } from '../../../family/familyList';
import { lockTexts } from '../../questionTexts';

/**
 * Reasons that block a purchase: online payments are off, international payments are off, the customer has locked the
 * card, or the main card holder has locked it.
 */
export type BlockingControl = 'allowEcom' | 'allowInternational' | 'locked' | 'lockedByParent';

/** Texts of the sheet that asks the customer to switch on the controls that block a purchase. */
export interface ActivationTexts {
  title: string;
  subTitle: string;
  /** Label of the button. The default is "Activate". */
  confirm?: string;
  /** Text while the controls are being switched on. `activated` is the text afterwards. */
  activating: string;
  activated: string;
  logos: readonly string[];
}

/**
 * Warning for a stolen card. If a thief tries to pay with the locked card, the approval sheet asks the card's owner to
 * unlock the card.
 */
const NOT_YOURS = 'If you aren’t making this purchase, tap Cancel. Your card will stay locked.';

const singles = {
  allowEcom: {
    title: 'Activate Online Transactions',
    leadIn: 'You’ve kept online transactions closed.',
    activating: 'for online purchases',
    activated: 'for online purchases',
  },
  allowInternational: {
    title: 'Activate International Usage',
    leadIn: 'You’ve kept international usage closed.',
    activating: 'for international usage',
    activated: 'for international usage',
  },
};

const getDataForLock = (network?: CardNetwork): ActivationTexts => {
  const { title, confirm } = lockTexts({ network, isLocked: true });
  return {
    title,
    subTitle: NOT_YOURS,
    confirm,
    activating: 'Activating your Quorvel ',
    activated: 'Congrats\nYour Quorvel is activated for purchases now.',
    logos: ['locked'],
  };
};

/** Returns the texts for a single reason that blocks the purchase. `network` is the network of the locked card. */
export function getDataForSingle(key: string, network?: CardNetwork): ActivationTexts {
  if (key === 'locked') return getDataForLock(network);
  const { title, leadIn, activating, activated } =
    singles[Object.hasOwn(singles, key) ? (key as keyof typeof singles) : 'allowEcom'];
  return {
    title,
    subTitle: `${leadIn} Activate the control to make this purchase.`,
    activating: `Activating your Quorvel ${activating}`,
    activated: `Congrats\nYour Quorvel is activated ${activated} now.`,
    logos: [key],
  };
}

const doubles = {
  lockedAndEcom: {
    leadIn: "You've kept online transactions closed and your Quorvel is locked.",
    tail: ' for online purchases',
    logos: ['locked', 'allowEcom'],
  },
  lockedAndInternational: {
    leadIn: "You've kept international usage closed and your Quorvel is locked.",
    tail: ' for international usage',
    logos: ['locked', 'allowInternational'],
  },
  both: {
    leadIn: "You've kept online transactions and international usage closed.",
    tail: ' for online purchases and international usage',
    logos: ['allowEcom', 'allowInternational'],
  },
};

export function getDataForDouble(keys: readonly string[]): ActivationTexts {
  const isLocked = keys.includes('locked');
  const locked = keys.includes('allowEcom') ? doubles.lockedAndEcom : doubles.lockedAndInternational;
  const { leadIn, tail, logos } = isLocked ? locked : doubles.both;
  const subTitle = `${leadIn} Activate the controls to make this purchase.`;
  return {
    title: 'Activate Controls',
    subTitle: isLocked ? `${subTitle} ${NOT_YOURS}` : subTitle,
    activating: `Activating your Quorvel${tail}`,
    activated: `Congrats!\nYour Quorvel is activated${tail}`,
    logos,
  };
}

export const getDataForAll = (): ActivationTexts => ({
  title: 'Activate Controls',
  subTitle: `You've kept online transactions and international usage closed, and your Quorvel is locked. Activate the controls to make this purchase. ${NOT_YOURS}`,
  activating: 'Activating controls for online purchases and international usage',
  activated: 'Congrats!\nYour Quorvel is activated for online purchases and international usage',
  logos: ['allowEcom', 'allowInternational', 'locked'],
});

export const getDataForParentalLock = (): ActivationTexts => {
  const parent = parentsName();
  return {
    title: `Locked by ${parent ?? 'your family'}`,
    subTitle: `Ask ${parent ?? 'your family member'} to unlock your card for this type of payment. Then tap “Check again”.`,
    activating: 'Checking your card controls',
    activated: '',
    logos: ['locked'],
  };
};

export const getDataForParentalLimit = (limit: string): ActivationTexts => {
  const parent = parentsName();
  return {
    title: `Above the limit set by ${parent ?? 'your family'}`,
    subTitle: `Ask ${parent ?? 'your family member'} to increase your ${limit}. Then tap “Check again”.`,
    activating: 'Checking your payment limit',
    activated: '',
    logos: ['locked'],
  };
};

export const noTexts = (): ActivationTexts => ({
  title: '',
  subTitle: '',
  activating: '',
  activated: '',
  logos: [],
});

/**
 * Returns the request body that switches on the listed controls. The body doesn't unlock the card, because that is a
 * separate request.
 */
export function createAuthReq({ deactivateControls }: { deactivateControls: readonly string[] }) {
  return {
    controls: {
      ...(deactivateControls.includes('allowEcom') && { domestic: { allowEcom: true } }),
      ...(deactivateControls.includes('allowInternational') && { international: { allowEcom: true } }),
    },
  };
}
