/*
 * Collects the name and phone number of the person to invite, typed in or taken from the phone's
 * contacts. The fields live in local state and reach the shared FamilyInviteState only through
 * "Continue". The contact list page works the other way round: its number arrives through
 * FamilyInviteState and is picked up on focus. The page serves both as the first step and as an
 * edit page opened from the summary, with `calledFrom` deciding where "Continue" leads.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { isAlphabets, isFilled } from '../../../core/validators/texts';
import { os } from '../../../platform/os';
import { ContactsPermissionDialog } from '../../../shared/family/contacts/ContactsPermissionDialog';
import { useContactsPermission } from '../../../shared/family/contacts/useContactsPermission';
import { familyList } from '../../../shared/family/familyList';
import { BulletList } from '../../../ui/BulletList';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { FormCard } from '../../../ui/forms/FormCard';
import { InputContainer } from '../../../ui/forms/InputContainer';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { pickContact } from '../contacts/pickContact';
import { FamilyInviteState } from '../FamilyInviteState';
import { ClosedFeatureSheet } from './ClosedFeatureSheet';
import { InvitePage } from './InvitePage';
import { PhoneField } from './PhoneField';
import { isPhoneNumber } from './phoneNumbers';

const pageName = 'FamilyInvite';
const log = (action: string) => EventLogger.actionEvent({ action, pageName });

/**
 * A function, so that the add-on limit is read from the remote config at render time and not once
 * when the module loads.
 */
const conditions = () => [
  'The family member should have a PAN card.',
  'The family member should be older than 18 years.',
  'The family member should have a bank account.',
  `You can invite up to ${remoteConfigValues.myfamily.addonLimit} members.`,
];

/** First page of the invitation form: name and phone number of the family member. */
export default function FamilyInvite() {
  const navigation = useNavigation();
  // The page can be opened without params. The empty object then leaves `calledFrom` undefined,
  // which means the normal first pass.
  const { calledFrom } = useParams('FamilyInvite') ?? {};
  // Starts with the name from an earlier pass. Unlike the phone number, the names aren't read
  // again on focus, so typed names survive a visit to the contact list.
  const [fName, setFName] = useState(FamilyInviteState.fName ?? '');
  const [lName, setLName] = useState(FamilyInviteState.lName ?? '');
  const [phoneNo, setPhoneNo] = useState(FamilyInviteState.phoneNo);
  const contacts = useContactsPermission(pageName);
  // The last name is left out on purpose of this check's scope: a member with a single name can be
  // invited. The first name must be filled and pass the alphabet check, which also controls the
  // field's error message.
  const isComplete = isPhoneNumber(phoneNo) && isFilled(fName) && isAlphabets(fName);

  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName });
    amplitudeLogEvent(amplitudeEvents.FAMILY_JOURNEY, { Screen_Name: 'Add_on_Details' });
    // Shows the phone number that the customer may have chosen in the contact list.
    setPhoneNo(FamilyInviteState.phoneNo);
    // ClosedFeatureSheet reads this list to decide whether the customer may invite anyone. Until
    // the data is there, the sheet stays hidden.
    familyList.fetchIfNeeded();
  });

  const chooseContact = async () => {
    log('selectFromContactClick');
    // Android uses the app's own contact list, which needs the contacts permission first. If it is
    // refused, the customer stays on this page. Other platforms use `pickContact`, which hands
    // over one contact directly, so `ask` isn't called.
    if (os.name === 'android') {
      if (await contacts.ask()) navigation.navigate('FamilyContactScreen', { calledFrom: 'Family' });
      return;
    }
    const contact = await pickContact();
    // Covers a missing contact as well as one without a name or number. The fields then keep what
    // the customer has typed.
    if (!contact?.displayName || !contact.number) return;
    // The first two words become first and last name. Trimming and splitting on runs of spaces
    // turns " Asha  Rao " into "Asha" and "Rao"; for "Asha" alone the default makes the last name
    // empty, which also clears an earlier one.
    const [first = '', second = ''] = contact.displayName.trim().split(/\s+/);
    setFName(first);
    setLName(second);
    setPhoneNo(contact.number);
  };

  const goOn = () => {
    // Saves before navigating, because the summary copies this object when it gets the focus.
    // Names are trimmed only here, so that spaces don't vanish while the customer is typing.
    Object.assign(FamilyInviteState, { phoneNo, fName: fName.trim(), lName: lName.trim() });
    log('continueClick');
    // An edit from the summary goes straight back there, since the relationship and the limit were
    // dealt with before. Otherwise the relationship is the next step.
    navigation.navigate(
      calledFrom === 'FamilyConfirmDetails' ? 'FamilyConfirmDetails' : 'SelectRelationShip',
    );
  };

  return (
    <>
      <InvitePage
        icon="person"
        title="Who is this add-on card for?"
        subtitle="Enter your family member’s name as shown on their PAN card."
        footer={
          <VynButton
            text="Continue"
            type={isComplete ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
            onPress={goOn}
          />
        }
      >
        <View>
          {/* These fields have no autofill, because the phone would suggest the customer's own name. */}
          <InputContainer
            type="memberFirstName"
            label="First Name"
            value={fName}
            setValue={setFName}
            isError={!isAlphabets(fName)}
            errMsg="Name cannot contain special characters."
          />
          <InputContainer type="memberLastName" label="Last Name" value={lName} setValue={setLName} />
          <FormCard style={styles.phone}>
            <VynText fontStyle="medium" textAlign="left">
              Phone Number
            </VynText>
            <PhoneField value={phoneNo} onChange={setPhoneNo} />
            <UnderlineButton text="Pick from contacts" onPress={chooseContact} btnStyle={styles.pick} />
          </FormCard>
        </View>
        <View style={styles.conditions}>
          <BulletList texts={conditions()} size="xxs" />
        </View>
      </InvitePage>
      <ContactsPermissionDialog {...contacts.dialog} />
      <ClosedFeatureSheet />
    </>
  );
}

const styles = StyleSheet.create({
  phone: { gap: DIMENSIONS.SPACING.s, marginVertical: '2%' },
  pick: { alignSelf: 'flex-end' },
  conditions: { alignSelf: 'center', width: DIMENSIONS.CONTAINER_WIDTH },
});
