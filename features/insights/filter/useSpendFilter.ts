import { monthBack } from '../../../core/helpers/monthsBack';
import { EventLogger } from '../../../core/logging/EventLogger';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { cardSpends } from '../spends/cardSpends';
import type { Kind } from '../spends/kindOf';
import { isFamilyMember } from './members';

interface Choice {
  /** Number of months before the current month. */
  back: number;
  /** Ids of the chosen family members. An empty list means all members. */
  members: readonly string[];
  /** Kind of transactions, which only filters the list. Undefined for all kinds. */
  paymentType?: Kind;
}

interface SpendFilter {
  applied: Choice;
  /** Filter in the open sheet, before the customer presses "Apply". Undefined while the sheet is closed. */
  edited?: Choice;
  /** Id of a family member that another page has passed. Only set while the app checks whether the id is valid. */
  named?: string;
  open: () => void;
  close: () => void;
  edit: (changes: Partial<Choice>) => void;
  /** Selects or deselects a family member. An empty selection means all members. */
  handleSelectMemberFilter: (realId: string) => void;
  handleApplyFilter: () => void;
  /** Resets the filter to all transactions of the current month. */
  reset: () => void;
  /** Fetches the current month again for the chosen members. */
  refresh: () => Promise<void>;
  /** Shows only the spends of this family member, if the id is valid. */
  showMember: (realId: string) => Promise<void>;
}

const isSame = (one: readonly string[], other: readonly string[]) =>
  one.length === other.length && one.every((realId) => other.includes(realId));

const everything: Choice = { back: 0, members: [] };

/** Filter of the spends by month, family member and kind, shared by the list and both groupings. */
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
    // Ignores the result if another member was passed in the meantime.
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
