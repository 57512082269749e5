/*
 * Shows a searchable list of contacts and hands the number of the chosen one to the page that
 * needs it. `useContactBook` receives the function that asks for permission and yields a book,
 * whose `is` field decides between loading, error and list. The entries are narrowed by the search
 * text, and a press on a row ends in `onPressContact`. From there the number travels either as a
 * navigation parameter to the landlord page or through the shared `FamilyInviteState` to the
 * invitation pages.
 */
import { memo, useMemo, useRef, useState } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { getAvatarInitials } from '../../../core/helpers/initialsOf';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { CONTACT_ROW, ContactListItem } from '../../../shared/family/contacts/ContactListItem';
import { ContactsPermissionDialog } from '../../../shared/family/contacts/ContactsPermissionDialog';
import { type ContactEntry, findEntries } from '../../../shared/family/contacts/contactEntries';
import { useContactBook } from '../../../shared/family/contacts/useContactBook';
import { useContactsPermission } from '../../../shared/family/contacts/useContactsPermission';
import { Avatar } from '../../../ui/Avatar';
import { SearchField } from '../../../ui/forms/SearchField';
import { useStableCallback } from '../../../ui/forms/useStableCallback';
import { ListError } from '../../../ui/placeholders/ListError';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynList } from '../../../ui/VynList';
import { VynText } from '../../../ui/VynText';
import { FamilyInviteState } from '../FamilyInviteState';

/**
 * The keys equal the values of `book.is` that stand for an error, so the state itself selects the
 * text. A further error state needs an entry here.
 */
const reasons = {
  empty: 'It seems you have not synced your contacts. Please sync your contact list and try again later.',
  refused: 'Allow Quorvel to see your contacts. Or go back and enter the mobile number.',
  failed: 'We couldn’t load your contacts. Please try again.',
};

/**
 * Lists the phone's contacts, so that the customer doesn't have to type a phone number. The list is never sent to the
 * backend.
 */
export default function ContactList() {
  const navigation = useNavigation();
  // The page can be opened without parameters. `calledFrom` is then undefined, and a chosen
  // contact leads to `FamilyInvite`.
  const { calledFrom } = useParams('FamilyContactScreen') ?? {};
  const permission = useContactsPermission('FamilyInvite');
  const { book, load } = useContactBook(permission.ask);
  const [typeText, setTypeText] = useState('');
  const list = useRef<FlatList<ContactEntry>>(null);

  // Null means that the contacts haven't been read. An empty list means that they have, but that
  // there are none.
  const entries = book.is === 'read' ? book.entries : null;
  // Filters again only if the entries or the text change, not on every render of the page.
  const found = useMemo(() => entries && findEntries(entries, typeText), [entries, typeText]);

  const search = (text: string) => {
    setTypeText(text);
    // Goes back to the top, because a new result may be much shorter than the list the customer
    // had scrolled through. The list may not be mounted, hence the optional call.
    list.current?.scrollToOffset({ offset: 0, animated: false });
  };
  // The rows are memoized, so this handler has to keep its identity. A new function after each
  // typed letter would render all visible rows again.
  const onPressContact = useStableCallback(({ number }: ContactEntry) => {
    setTypeText('');
    // Returns before the shared state is touched, so a number chosen for rent stays out of the
    // invitation.
    if (calledFrom === 'Rent') return navigation.navigate('LandlordDetails', { phoneNo: number });
    // Set before navigating, so that the next page already finds the number when it first renders.
    FamilyInviteState.phoneNo = number;
    navigation.navigate(calledFrom === 'FamilyDashboard' ? 'FamilyConfirmDetails' : 'FamilyInvite');
  });

  return (
    <>
      <ScreenWithHeader
        navigation={navigation}
        title="Contacts"
        screenBgColor={THEME.bg_white}
        isLoading={book.is === 'loading'}
        isError={book.is !== 'loading' && book.is !== 'read'}
        errorConfig={{
          errorTitle: 'Oops!',
          errorDescription: book.is === 'loading' || book.is === 'read' ? undefined : reasons[book.is],
          onRetryPress: load,
        }}
      >
        <SearchField label="Search" value={typeText} onChangeText={search} />
        <VynList
          ref={list}
          data={found}
          rowHeight={CONTACT_ROW}
          keyExtractor={({ id }) => id}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item }) => <ContactRow contact={item} onPress={onPressContact} />}
          ListEmptyComponent={
            <ListError header="No contacts found" description="Please try another name or number." />
          }
        />
      </ScreenWithHeader>
      <ContactsPermissionDialog {...permission.dialog} />
    </>
  );
}

interface ContactRowProps {
  contact: ContactEntry;
  /**
   * Receives the contact as an argument, so one shared handler can serve all rows.
   */
  onPress: (contact: ContactEntry) => void;
}

/**
 * A contact without a name shows its number as the title too, so the row never lacks a heading as
 * long as there is a number.
 */
const ContactRow = memo(function ContactRow({ contact, onPress }: ContactRowProps) {
  const { name, number, picture } = contact;
  return (
    <ContactListItem
      leftElement={<Avatar img={picture} placeholder={getAvatarInitials(name)} width={40} height={40} />}
      rightElement={
        // "Select" isn't a button, because pressing anywhere in the row selects the contact.
        <View style={styles.select}>
          <VynText size="xxs" fontStyle="bold" color="primary">
            Select
          </VynText>
        </View>
      }
      title={name || number}
      description={number}
      onPress={() => onPress(contact)}
    />
  );
});

const styles = StyleSheet.create({
  select: {
    width: 80,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_blue_tint,
  },
});
