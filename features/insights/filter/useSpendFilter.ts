import { monthBack } from '../../../core/helpers/monthsBack';
import { EventLogger } from '../../../core/logging/EventLogger';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { cardSpends } from '../spends/cardSpends';
import type { Kind } from '../spends/kindOf';
import { isFamilyMember } from './members';

interface Choice {
  /** Number of months before the current month: 0 for the current month. */
  back: number;
  /** Ids of the selected family members. An empty list selects all members. */
  members: readonly string[];
  /**
   * Kind of transactions that the list shows, such as refunds. Undefined shows all kinds. Spends that are grouped by
   * category or merchant aren't filtered by kind.
   */
  paymentType?: Kind;
}

interface SpendFilter {
  applied: Choice;
  /** Filter as selected in the open sheet, before the customer presses "Apply". Undefined while the sheet is closed. */
  edited?: Choice;
  /**
   * Id of the family member that another page has passed to the filter. Only set while the app checks whether the id is
   * valid.
   */
  named?: string;
  open: () => void;
  close: () => void;
  edit: (changes: Partial<Choice>) => void;
  /** Selects a family member, or deselects the member if already selected. */
  handleSelectMemberFilter: (realId: string) => void;
  handleApplyFilter: () => void;
  /** Resets the filter to all transactions of the current month. */
  reset: () => void;
  /** Refetches the spends with the applied filter. */
  refresh: () => Promise<void>;
  /** Shows only the spends of this family member. Does nothing if the id is unknown. */
  showMember: (realId: string) => Promise<void>;
}

const isSame = (one: readonly string[], other: readonly string[]) =>
  one.length === other.length && one.every((realId) => other.includes(realId));

const everything: Choice = { back: 0, members: [] };

/**
 * Filter of the spending analysis. The list of transactions and the groups by category and merchant share this filter.
 */
export const useSpendFilter = createSessionStore<SpendFilter>((set, get) => ({
  applied: everything,
  edited: undefined,
  named: undefined,

  open: () => set(({ applied }) => ({ edited: applied })),
  close: () => set({ edited: undefined }),
  edit: (changes) => set(({ edited }) => ({ edited: edited && { ...edited, ...changes } })),

  handleSelectMemberFilter(realId) {
    const { members = [] } = get().edited ?? {};
    const others = members.filter((each) => each !== realId);
    get().edit({ members: others.length < members.length ? others : [...members, realId] });
  },

  handleApplyFilter() {
    const { edited } = get();
    if (!edited) return;
    const { back, members, paymentType } = edited;
    EventLogger.actionEvent({
      action: 'FilterApplyPressed',
      pageName: 'Transactions',
      monthSelected: monthBack(back).title,
      paymentType,
      membersSelected: members.join(',') || GLOBAL_DATA.cardHolderToken,
    });
    apply(edited);
  },

  reset: () => apply(everything),

  refresh() {
    const { applied } = get();
    set({ applied: { ...applied, back: 0 } });
    return cardSpends.getState().refresh({ back: 0, members: applied.members });
  },

  async showMember(realId) {
    set({ named: realId });
    const isMember = await isFamilyMember(realId);
    // Stops if `showMember` was called for another family member meanwhile.
    if (get().named !== realId) return;
    const { applied } = get();
    const members = isMember ? [realId] : applied.members;
    set({ named: undefined, applied: { ...applied, members } });
    const isShown = cardSpends.getState().months.length > 0 && isSame(members, applied.members);
    if (!isShown) await get().refresh();
  },
}));

function apply(choice: Choice): void {
  const { applied } = useSpendFilter.getState();
  useSpendFilter.setState({ applied: choice, edited: undefined, named: undefined });
  const { back, members } = choice;
  if (back !== applied.back || !isSame(members, applied.members))
    cardSpends.getState().refresh({ back, members });
}
