import { useState } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useTask } from '../../../core/navigation/useTask';
import { contactBook } from '../../../platform/contactBook';
import { entriesOf } from '../../../shared/family/contacts/contactEntries';
import { familyList } from '../../../shared/family/familyList';
import {
  readSavedNumbers,
  type SavedNumbers,
  savedNumberOf,
  saveNumber,
} from '../../../shared/family/savedNumbers';
import { relationLabelOf } from '../relations';
import { findInContacts } from './findInContacts';
import { type PotentialMember, potentialFamily } from './suggestions';

/**
 * Returns the relatives whom the customer could invite. Their phone numbers come from earlier visits or from the
 * phone's contacts.
 */
export function usePotentialFamily(mayReadContacts: () => Promise<boolean>) {
  const suggested = potentialFamily.useData(({ data }) => data);
  const members = familyList.useData(({ data }) => data?.activeRelationships);
  const [numbers, setNumbers] = useState<SavedNumbers>();
  /** Relatives who were found in the contacts, but whose numbers the customer hasn't confirmed yet. */
  const [toConfirm, setToConfirm] = useState<readonly PotentialMember[]>([]);
  const [hasFoundNobody, setHasFoundNobody] = useState(false);
  const [hasLooked, setHasLooked] = useState(false);
  const { isBusy: isSyncing, run } = useTask();

  useFocusEffect(() => {
    setHasLooked(false);
    readSavedNumbers().then(setNumbers);
    potentialFamily.invalidate();
    potentialFamily.fetchIfNeeded();
  });

  const taken = new Set(members?.map(({ relationshipType }) => relationLabelOf(relationshipType)));
  const potential =
    numbers &&
    suggested
      // Leaves out relatives whose relation is already taken by a family member, such as a second father. Relations
      // without a label in this app can't be compared, so these relatives are always suggested.
      ?.filter(({ relationship }) => {
        const label = relationLabelOf(relationship);
        return label === undefined || !taken.has(label);
      })
      .map((member) => ({ ...member, mobile: savedNumberOf(member, numbers) }));
  const withoutNumber = potential?.filter(({ mobile }) => !mobile) ?? [];

  const handleSyncModal = () =>
    run(async () => {
      if (!(await mayReadContacts())) return;
      const contacts = await contactBook.all().then(entriesOf, () => []);
      const found = findInContacts(withoutNumber, contacts);
      setHasLooked(true);
      setToConfirm(found);
      setHasFoundNobody(found.length === 0);
    });

  const handleConfirmPress = (member: PotentialMember, number: string) => {
    setNumbers(saveNumber(member, number, numbers ?? {}));
    setToConfirm((waiting) => waiting.filter(({ id }) => id !== member.id));
  };

  return {
    potential,
    sync: {
      isOffered: !hasLooked && withoutNumber.length > 0,
      loading: isSyncing,
      handleSyncModal,
    },
    confirmation: { members: toConfirm, handleConfirmPress, close: () => setToConfirm([]) },
    failure: { isVisible: hasFoundNobody, close: () => setHasFoundNobody(false) },
  };
}
