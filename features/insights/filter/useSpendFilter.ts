import { monthBack } from '../../../core/helpers/monthsBack';
import { EventLogger } from '../../../core/logging/EventLogger';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { cardSpends } from '../spends/cardSpends';
import type { Kind } from '../spends/kindOf';
import { isFamilyMember } from './members';

interface Choice {
  /** How many months ago. */
  back: number;
  /** By their ids; an empty list means everybody. */
  members: readonly string[];
  /** Of the list alone. */
  paymentType?: Kind;
}

interface SpendFilter {
  applied: Choice;
  /** What is chosen in the open sheet; it counts once it is applied. */
  edited?: Choice;
  /** A member that another page has named, until it is known whether it is one. */
  named?: string;
  open: () => void;
  close: () => void;
  edit: (changes: Partial<Choice>) => void;
  /** Takes a member in or out; without one it is everybody again. */
  handleSelectMemberFilter: (realId: string) => void;
  handleApplyFilter: () => void;
  /** Everything of this month, as at first. */
  reset: () => void;
  /** This month again, for a customer who was chosen. */
  refresh: () => Promise<void>;
  /** That member alone, where it is one. */
  showMember: (realId: string) => Promise<void>;
}

const isSame = (one: readonly string[], other: readonly string[]) =>
  one.length === other.length && one.every((realId) => other.includes(realId));

const everything: Choice = { back: 0, members: [] };

/** Whose spends are shown, of which month and of what kind: one choice for the list and for both groupings. */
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
    // Others may have been chosen meanwhile.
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
