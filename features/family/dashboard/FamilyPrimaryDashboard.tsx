/*
 * Builds the family page from two independent sources: the list of existing members and the
 * suggestions of relatives to invite. The member list is refetched on focus and has its own
 * loading, error and empty states, so a failure there doesn't hide the suggestions.
 * `usePotentialFamily` drives the contact search, whose outcome appears in the confirmation sheet
 * or the failure sheet. Invitations of people who aren't suggested start from a cleared
 * `FamilyInviteState`, while suggested relatives go through their own card's sheet.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { BannerComponent } from '../../../shared/banners/BannerComponent';
import { FamilyPicture } from '../../../shared/card/banners/bannerPictures';
import { ContactsPermissionDialog } from '../../../shared/family/contacts/ContactsPermissionDialog';
import { useContactsPermission } from '../../../shared/family/contacts/useContactsPermission';
import { familyList } from '../../../shared/family/familyList';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { ListLoader, loaderTypes } from '../../../ui/placeholders/ListLoader';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { SectionTitle } from '../../../ui/SectionTitle';
import { InfoSheet } from '../../../ui/sheets/InfoSheet';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { setFamilyInviteDataToNull } from '../FamilyInviteState';
import { useCardLimit } from '../invite/useCardLimit';
import { ConfirmModal } from './ConfirmModal';
import { FamilyCard } from './FamilyCard';
import { PotentialFamilyCard } from './PotentialFamilyCard';
import { PotentialTile } from './PotentialTile';
import { UpdateContactBook } from './UpdateContactBook';
import { usePotentialFamily } from './usePotentialFamily';

/** Lists the customer's family members with their add-on cards, and suggests relatives to invite. */
export default function FamilyPrimaryDashboard() {
  const navigation = useNavigation();
  const { data: family, hasFailed } = familyList.useData();
  // May be null. The suggestion cards use it as the monthly limit until the customer chooses
  // another one.
  const cardLimit = useCardLimit();
  // One permission dialog serves the whole page. `contacts.ask` goes to the contact search and to
  // each suggestion card, and `contacts.dialog` connects the single dialog rendered below.
  const contacts = useContactsPermission('FamilyInvite');
  // `potential` is the list of suggestions, and without it the whole section is left out,
  // including the "Others" tile. `sync` controls the offer to search the contacts, `confirmation`
  // holds the props of the sheet for checking found numbers, and `failure` controls the sheet that
  // sends the customer on to manual selection.
  const { potential, sync, confirmation, failure } = usePotentialFamily(contacts.ask);

  useFocusEffect(() => {
    // Refetches the family members when the page gets the focus. A family member may have completed a step on their own
    // phone, and may now need the customer's approval to get the card.
    familyList.invalidate();
    // Must follow the invalidation, which marks the loaded list as out of date. In the opposite
    // order, a list that is already loaded could count as good enough and not be fetched.
    familyList.fetchIfNeeded();
  });

  // Returns a press handler, so that the footer button and the "Others" tile share the same steps
  // but log different events. The shared invitation data must be cleared before navigating.
  // Otherwise the form could open with the name and number of a relative whose invitation was
  // begun earlier.
  const inviteSomebodyElse = (action_name: string, action: string) => () => {
    amplitudeLogEvent(amplitudeEvents.FAMILY_JOURNEY, { action_name });
    EventLogger.actionEvent({ action, pageName: 'FamilyPrimaryDashboard' });
    setFamilyInviteDataToNull();
    navigation.navigate('FamilyInvite');
  };
  // Serves both the tile and its plus button, because without a suggested relative there is no
  // sheet to open and both presses lead to the empty form.
  const inviteOthers = inviteSomebodyElse('Someone_else_selected', 'SomeoneElseSelected');

  // The fallback is also empty while the list is loading or has failed. That's why the JSX below
  // tests `family` before the length: "nobody yet" may only appear once a list has arrived.
  const members = family?.activeRelationships ?? [];
  return (
    <>
      <ScreenWithHeader
        navigation={navigation}
        title="My Family"
        right={<Icon name="help-outline" size={24} color={THEME.text_white} />}
        rightLabel="Help"
        onRightPress={() => navigation.navigate('CustomerSupport')}
        footer={
          <VynButton
            text="Add New Member"
            {...tinted}
            prepend={<Icon name="add" size={18} color={THEME.waitlist_blue} />}
            onPress={inviteSomebodyElse('Start_Family_Invite', 'addNewMemberClicked')}
          />
        }
      >
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
          {sync.isOffered && <UpdateContactBook {...sync} />}
          <SectionTitle title="Manage" />
          <QueryContent
            what="your family’s cards"
            hasFailed={hasFailed}
            onRetry={familyList.fetchIfNeeded}
            placeholder={<ListLoader noOfLoader={2} loaderType={loaderTypes.TRANSACTION_LIST} />}
          >
            {family &&
              (members.length === 0 ? (
                <Nobody />
              ) : (
                members.map((member, index) => (
                  // Members who haven't accepted the invitation have no `realId`, so the index is their key.
                  <FamilyCard key={member.realId ?? index} data={member} navigation={navigation} />
                ))
              ))}
          </QueryContent>
          {potential && (
            <>
              <SectionTitle title="Add family members" />
              <VynText color={THEME.text_body_main} textAlign="left" style={styles.text}>
                VeVidozi allows you to get an add-on card for your family members with 2 simple clicks.
              </VynText>
              <View style={styles.grid}>
                {potential.map((member) => (
                  <PotentialFamilyCard
                    key={member.id}
                    data={member}
                    cardLimit={cardLimit}
                    mayReadContacts={contacts.ask}
                    navigation={navigation}
                  />
                ))}
                <PotentialTile
                  picture={<RoundIcon name="person" size={44} />}
                  name="Others"
                  onPress={inviteOthers}
                  onPlusPress={inviteOthers}
                />
              </View>
            </>
          )}
          <BannerComponent screenName="FamilyPrimaryDashboard" navigation={navigation} />
        </ScrollView>
      </ScreenWithHeader>
      <ContactsPermissionDialog {...contacts.dialog} />
      <ConfirmModal {...confirmation} />
      <InfoSheet
        isVisible={failure.isVisible}
        onClose={failure.close}
        icon="group"
        isWarning
        title="Oops, auto-sync failed!"
        text="Worry not, just go ahead and manually select the contact to invite your family members."
        button="Continue"
      />
    </>
  );
}

/**
 * Stands in for the rows when the loaded list has no active relationships.
 */
const Nobody = () => (
  <View style={styles.nobody}>
    <FamilyPicture />
    <VynText color={THEME.text_body_main} style={styles.text}>
      You haven’t given anyone an add-on card yet. Share your credit limit with your loved ones.
    </VynText>
  </View>
);

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.r, paddingTop: DIMENSIONS.SPACING.r, paddingBottom: DIMENSIONS.SPACING.l },
  text: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', lineHeight: 20 },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignSelf: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.sm,
  },
  nobody: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm, paddingVertical: DIMENSIONS.SPACING.r },
});
