import type { CardDetails } from '../../../shared/card/details/CardDetails';
import type { CardStatus } from '../../../shared/card/details/cardEnums';
import { cardControls } from '../../../shared/controls/cardQueries';
import { getTextProps, isCardLockedByParent } from '../../../shared/controls/controlState';
import { type Question, useCardControls } from '../../../shared/controls/useCardControls';
import { useParentsName } from '../../../shared/family/familyList';
import { THEME } from '../../../ui/theme/THEME';

interface CardLock {
  /** True if the card can be used. */
  isOn: boolean;
  text: string;
  color: string;
  /** Question to ask when the customer presses the switch. Undefined if the card can be neither locked nor unlocked. */
  question?: Question;
}

const unusable: Partial<Record<CardStatus, string>> = {
  INACTIVE: 'Not activated',
  NOT_CREATED: 'Not activated',
  LOST: 'Blocked',
  STOLEN: 'Blocked',
};

/** Returns the data for a card's lock switch. The card can be locked by the customer or by the main card holder. */
export function useCardLock({ network, cardStatus }: CardDetails): CardLock {
  // Until the locks are loaded, the status from the card list is used.
  const status = useCardControls((state) => state.locks[network]?.status) ?? cardStatus;
  const controls = cardControls[network].useData((query) => query.data);
  useParentsName();

  const reason = status && unusable[status];
  if (reason) return { isOn: false, text: reason, color: THEME.text_gray };
  if (isCardLockedByParent(controls))
    return { isOn: false, ...getTextProps('CARD_LOCKED_PARENT'), question: { about: 'PARENTAL_LOCK' } };
  const isLocked = status === 'SUSPENDED';
  const question = { about: 'CARD_STATUS', network, isLocked } as const;
  // The backend may send a status that this version of the app doesn't know. The customer can still lock the card then.
  if (!isLocked && status !== 'ACTIVE')
    return { isOn: true, text: 'Card status not available', color: THEME.text_gray, question };
  return { isOn: !isLocked, ...getTextProps(isLocked ? 'CARD_LOCKED' : 'ACTIVE'), question };
}
