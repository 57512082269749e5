/*
 * Turns the phone's contact book into a searchable list of numbers that can be chosen. The entries
 * are first cut down to usable numbers and then to those that match the search text. If nothing
 * matches but the text is itself a mobile number, that number is offered as a contact without a
 * name. A choice goes to `onChoose`, while `onLeave` is the way out if there is no contact to
 * show.
 */
import { type ReactNode, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { parseMobileNumber } from '../../../core/helpers/mobileNumbers';
import { CONTACT_ROW } from '../../../shared/family/contacts/ContactListItem';
import { ContactsPermissionDialog } from '../../../shared/family/contacts/ContactsPermissionDialog';
import { findEntries } from '../../../shared/family/contacts/contactEntries';
import { useContactBook } from '../../../shared/family/contacts/useContactBook';
import { useContactsPermission } from '../../../shared/family/contacts/useContactsPermission';
import { VynButton } from '../../../ui/buttons/VynButton';
import { SearchField } from '../../../ui/forms/SearchField';
import { useStableCallback } from '../../../ui/forms/useStableCallback';
import { ListError } from '../../../ui/placeholders/ListError';
import { ListLoader } from '../../../ui/placeholders/ListLoader';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynList } from '../../../ui/VynList';
import { ContactCard } from './ContactCard';
import type { ChosenNumber } from './NumberStart';

interface RechargeContactListProps {
  pageName: string;
  /** Past payments above the contacts. Hidden while the customer searches. */
  past: ReactNode;
  onChoose: (chosen: ChosenNumber) => void;
  /** Returns to the page where the customer types a number. */
  onLeave: () => void;
}

/**
 * `refused` and `failed` are also values of `book.is`, which serves as the key further down.
 * `empty` is for a book that was read but has no usable number.
 */
const reasons = {
  empty: 'We found no mobile numbers in your contacts.',
  refused: 'Please allow Quorvel to see your contacts, or enter a mobile number.',
  failed: 'We couldn’t load your contacts.',
};

/** Shows the phone's contacts that have a mobile number. */
export function RechargeContactList({ pageName, past, onChoose, onLeave }: RechargeContactListProps) {
  const permission = useContactsPermission(pageName);
  const { book } = useContactBook(permission.ask);
  const [text, setText] = useState('');
  // `NumberStart` passes a new function on each of its renders. The stable one lets the memoized
  // contact cards skip renders while the customer types.
  const choose = useStableCallback(onChoose);

  // Only numbers of exactly ten digits stay, so "9111111111" is kept, but the same number with a
  // space or a country code is left out. The result depends on `book` alone, so typing doesn't
  // filter the whole book again.
  const callable = useMemo(
    () => (book.is === 'read' ? book.entries.filter(({ number }) => /^\d{10}$/.test(number)) : []),
    [book],
  );
  const found = useMemo(() => findEntries(callable, text), [callable, text]);
  // Parsed only if the search finds nothing, so a number that is in the contacts shows with its
  // name and not as "New Number".
  const validNumber = found.length === 0 ? parseMobileNumber(text) : undefined;

  // Looks at all usable contacts and not at the search result: a search without a match keeps its
  // field and gets the empty text of the list. The loading check is needed because `callable` is
  // empty during loading too.
  if (book.is !== 'loading' && callable.length === 0)
    return (
      <ListError
        hasFailed
        header="No contacts to show"
        description={reasons[book.is === 'read' ? 'empty' : book.is]}
      >
        <VynButton text="Enter a mobile number" onPress={onLeave} />
      </ListError>
    );
  // The `key` of the list changes only between an empty and a filled search field. The list is
  // thus mounted anew, at its top, when a search begins or ends, but not for each further letter.
  return (
    <>
      <SearchField
        label="Search name or mobile number"
        value={text}
        onChangeText={setText}
        onClear={() => setText('')}
      />
      {book.is === 'loading' ? (
        <ListLoader loaderType="UPI_BANK_LIST" noOfLoader={6} />
      ) : (
        <VynList
          key={text === '' ? 'all' : 'found'}
          data={found}
          rowHeight={CONTACT_ROW}
          keyExtractor={({ id }) => id}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          showsVerticalScrollIndicator={false}
          renderItem={({ item: { name, number, picture } }) => (
            <ContactCard name={name} number={number} picture={picture} onPress={choose} />
          )}
          ListHeaderComponent={
            text === '' ? (
              <View style={styles.header}>
                {past}
                <SectionTitle title="Select a Contact" />
              </View>
            ) : undefined
          }
          ListEmptyComponent={
            validNumber ? (
              <ContactCard name="" number={validNumber} onPress={choose} />
            ) : (
              <ListError header="No contacts found" description="Please try another name or number." />
            )
          }
        />
      )}
      <ContactsPermissionDialog {...permission.dialog} />
    </>
  );
}

const styles = StyleSheet.create({ header: { gap: DIMENSIONS.SPACING.l } });
