/*
 * Shows one family member according to the status of their card, from invitation to active use.
 * The member comes from the page's parameters, is checked once and is then kept in state, so that
 * an approval can update the page without loading it again. An activated member gets limits,
 * transactions and controls through `ActiveMember`, while others see a status tag and, depending
 * on the status, the requested limit, a timeline or ways to send a reminder. If the parameters
 * contain no member, the page replaces itself with the list of the family.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { type FamilyMember, toMember } from '../../../shared/family/familyList';
import { ShareChannels } from '../../../shared/sharing/ShareChannels';
import { shareReferral } from '../../../shared/sharing/shareReferral';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { FamilyBox } from '../FamilyBox';
import { replaceKeywordFromShareText } from '../replaceKeywordFromShareText';
import { AskedLimit } from './AskedLimit';
import { isOnboarding, isOnTheWay } from './cardDataAccToStatus';
import { FamilyMemberControls } from './FamilyMemberControls';
import { LimitPanel } from './LimitPanel';
import { MemberTimeline } from './MemberTimeline';
import { handleApproveFamilyMember } from './memberRequests';
import { StatusTag } from './StatusTag';

const pageName = 'FamilyMemberDetails';

/** Reads the family member from the page's parameters, which are untyped if a push notification opens the page. */
function memberIn(given: unknown): FamilyMember | undefined {
  // Normalises the input before anything is read from it, so the check below sees only fields that
  // `toMember` knows.
  const member = toMember(given);
  // One filled field is enough to count as a member. A member with only a first name is accepted,
  // so `realId` and `status` may still be missing and the code below must allow for that.
  return Object.values(member).some(Boolean) ? member : undefined;
}

/** Page of a family member who has an add-on card or is invited to get an add-on card. */
export default function FamilyMemberDetails() {
  const navigation = useNavigation();
  const { memberData } = useParams('FamilyMemberDetails') ?? {};
  // The initialiser runs on the first render only. Later changes of the parameters don't overwrite
  // a member that was updated by an approval.
  const [member, setMember] = useState(() => memberIn(memberData));
  const { isBusy, run } = useTask();

  // Navigation and logging are side effects, so they wait for this effect while the render itself
  // returns null.
  useEffect(() => {
    if (member) return;
    sendErrorToFirebase('Error at getMemberData() in FamilyMemberDetails | error :: Member not found');
    // Opens the list of all family members if a push notification doesn't contain the member.
    navigation.replace('FamilyPrimaryDashboard');
  }, [member, navigation]);
  // Must stay below all hooks, because React needs the same hooks in the same order on every
  // render.
  if (!member) return null;

  const { realId, firstName, status } = member;
  // Adds the page and the member to each event. `more` is spread last, so its fields win over
  // these.
  const log = (action: string, more?: object) =>
    EventLogger.actionEvent({ action, pageName, familyMemberRealId: realId, ...more });

  const handlePressApproveFamilyMember = () =>
    run(async () => {
      // A falsy result leaves the page as it is, with the Approve button still available, and logs
      // no approval.
      const approved = await handleApproveFamilyMember(member);
      if (!approved) return;
      // The returned fields overwrite the old ones and the rest of the member is kept. If the
      // status changes, the footer and the boxes follow from this one update.
      setMember({ ...member, ...approved });
      log('ApproveClicked');
    });
  const handlePressShare = (channel: 'whatsapp' | 'share') => {
    // Read at the time of the press and not on import, so a configuration that arrives later is
    // still used.
    const { link, shareTextRemindRegular } = remoteConfigValues.myfamily;
    log('ShareButtonClicked', {
      shareButtonType: channel === 'whatsapp' ? 'whatsapp' : 'all',
      familyStatus: status,
    });
    shareReferral(channel, replaceKeywordFromShareText(shareTextRemindRegular, firstName), link, true);
  };

  // An activated member without `realId` falls back to the box with the status tag, because limits
  // and controls can't be requested without this identifier. The spread with `realId` gives
  // `ActiveMember` the narrowed type that it requires.
  return (
    <ScreenWithHeader
      navigation={navigation}
      title={firstName ?? 'Family member'}
      footer={
        status === 'APPROVAL_REQUESTED' && (
          <VynButton
            text="Approve"
            type={isBusy ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
            onPress={handlePressApproveFamilyMember}
          />
        )
      }
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        {status === 'ACTIVATED' && realId ? (
          <ActiveMember member={{ ...member, realId }} />
        ) : (
          <FamilyBox>
            <StatusTag member={member} />
            {status === 'APPROVAL_REQUESTED' && realId && <AskedLimit realId={realId} />}
          </FamilyBox>
        )}
        {isOnTheWay(status) && (
          <FamilyBox>
            <VynText fontStyle="bold" textAlign="left" accessibilityRole="header">
              Card Status
            </VynText>
            <MemberTimeline member={member} />
          </FamilyBox>
        )}
        {isOnboarding(status) && (
          <View style={styles.reminder}>
            <VynText color={THEME.text_body_main}>Send reminder via</VynText>
            <ShareChannels onShare={handlePressShare} />
          </View>
        )}
      </ScrollView>
    </ScreenWithHeader>
  );
}

/**
 * Part of the page for an activated card. It is a separate component, so its state and its second
 * navigation hook exist only while this part is shown.
 */
function ActiveMember({ member }: { member: FamilyMember & { realId: string } }) {
  const navigation = useNavigation();
  const { realId, firstName = 'This member' } = member;
  // Counts changes of the monthly limit and serves as the key of `LimitPanel`. When it goes from 0
  // to 1, React discards the old panel with its amounts and mounts a new one.
  const [limitChanges, setLimitChanges] = useState(0);
  const showTransactions = () => {
    EventLogger.actionEvent({ action: 'SeeAllTransactionsClicked', pageName, familyMemberRealId: realId });
    navigation.navigate('Analysis', { memberFilter: realId });
  };
  return (
    <>
      <FamilyBox>
        <StatusTag member={member} />
        <LimitPanel key={limitChanges} realId={realId} firstName={firstName} />
      </FamilyBox>
      <ActionRow icon="receipt" title="See all Transactions" onPress={showTransactions} />
      <FamilyMemberControls memberDetails={member} hideLimits={() => setLimitChanges(limitChanges + 1)} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.r, paddingTop: DIMENSIONS.SPACING.r, paddingBottom: DIMENSIONS.SPACING.l },
  reminder: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
});
