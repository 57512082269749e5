import type { CardDetails } from '../../../../shared/card/details/CardDetails';
import type { CardStatus } from '../../../../shared/card/details/cardEnums';
import { cardControls } from '../../../../shared/controls/cardQueries';
import { isCardLockedByParent } from '../../../../shared/controls/controlState';
import { useParentsName } from '../../../../shared/family/familyList';

export interface Hindrance {
  title: string;
  /** Text that tells the customer how they can use the card again. Undefined if they can't use it again. */
  remedy?: string;
}

const hindrances: Record<Exclude<CardStatus, 'ACTIVE'>, Hindrance> = {
  SUSPENDED: { title: 'Locked', remedy: 'Unlock your card in Controls' },
  INACTIVE: { title: 'Not activated yet' },
  LOST: { title: 'Blocked' },
  STOLEN: { title: 'Blocked' },
  NOT_CREATED: { title: 'Not ready yet' },
};

/** Returns the reason why the customer can't use the card, or undefined if they can. */
export function useHindrance({ network, cardStatus }: CardDetails): Hindrance | undefined {
  const isLockedByParent = cardControls[network].useData(({ data }) => isCardLockedByParent(data));
  const parent = useParentsName() ?? 'your family member';
  if (cardStatus && cardStatus !== 'ACTIVE') return hindrances[cardStatus];
  return isLockedByParent ? { title: 'Locked', remedy: `Ask ${parent} to unlock your card` } : undefined;
}
