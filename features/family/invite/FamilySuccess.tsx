/*
 * Reports the sent invitation, offers to share a message with the invited person and shows the
 * card's benefits further down. It reads the details from FamilyInviteState, which the form pages
 * have filled, and refreshes the family list so that other pages can show the new state. Both Back
 * and "Done" lead to the home page instead of the finished form.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { familyList } from '../../../shared/family/familyList';
import { ShareChannels } from '../../../shared/sharing/ShareChannels';
import { shareReferral } from '../../../shared/sharing/shareReferral';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton } from '../../../ui/buttons/VynButton';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { Message } from '../../../ui/Message';
import { getMoney } from '../../../ui/money/getMoney';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { Benefits } from '../Benefits';
import { FamilyInviteState } from '../FamilyInviteState';
import { replaceKeywordFromShareText } from '../replaceKeywordFromShareText';

const pageName = 'FamilySuccess';

/**
 * Each entry holds an icon name, a title and two lines of text, in this order. `as const` keeps
 * them as fixed tuples, so the position of each part is known to the type checker.
 */
const benefits = [
  ['favorite', 'Lifetime Free', 'No joining fees, No annual fees', 'No hidden charges'],
  ['star', '5X Rewards', 'On Top 2 spend categories', 'No redemption fee'],
  ['language', 'Only 1% Forex Markup Fee', 'Among lowest in the market', 'No other charges on forex txns'],
  ['tune', 'Smart & Powerful App', 'Manage transactions & payments in app', 'Contactless, online/offline'],
] as const;

/** Confirms that the invitation was sent, and lets the customer send a message about it to the invited person. */
export default function FamilySuccess() {
  const navigation = useNavigation();
  // Copied once on mount, so the name, limit and card type on this page stay the same even if the
  // shared object is changed for another invitation.
  const [{ fName, limit, cardType }] = useState(() => ({ ...FamilyInviteState }));
  const page = useRef<ScrollView>(null);

  // The check for the name comes first, so a visit without an invitation logs no success event and
  // doesn't reload the family list.
  useEffect(() => {
    // If the name is missing, no invitation was sent: a push notification has opened this page.
    if (!fName) return navigation.replace('FamilyPrimaryDashboard');
    EventLogger.pageEvent({ pageName });
    amplitudeLogEvent(amplitudeEvents.FAMILY_JOURNEY, { Screen_Name: 'Family_Success' });
    // Has to come before the fetch. The list may have been loaded on the form's first page, and
    // `fetchIfNeeded` could otherwise settle for that copy from before the invitation.
    familyList.invalidate();
    familyList.fetchIfNeeded();
    EventLogger.handleRating(false, pageName);
  }, [fName, navigation]);

  // Also serves as the screen's `onBackPress`. Returning true marks the press as handled, so that
  // the default step back to the summary doesn't follow.
  const goHome = () => {
    navigation.navigate('HomeScreen');
    return true;
  };
  const finish = () => {
    EventLogger.actionEvent({ action: 'DoneButtonClick', pageName });
    amplitudeLogEvent(amplitudeEvents.FAMILY_JOURNEY, { Action_Name: 'Family_Success' });
    goHome();
  };
  const { link, shareText, shareTextMetal } = remoteConfigValues.myfamily;
  // The metal card has its own message in the remote config; other types use the general one. The
  // member's name is then filled into the text.
  const text = replaceKeywordFromShareText(cardType === 'FM' ? shareTextMetal : shareText, fName);
  // Scrolls to a fixed offset, not to a measured position, so it needs adjusting if the content
  // above the benefits changes its height much. The `?.` covers the time when the ScrollView isn't
  // mounted.
  const scrollToGetItNow = () => page.current?.scrollTo({ y: 500, animated: true });

  return (
    <Screen
      navigation={navigation}
      onBackPress={goHome}
      statusBgColor={THEME.bg_primary_background}
      screenBgColor={THEME.bg_primary_background}
      footer={<VynButton text="Done" onPress={finish} />}
    >
      <ScrollView ref={page} contentContainerStyle={styles.page}>
        <Message
          picture={<StatusMark isGood />}
          title="Invitation sent"
          paragraphs={[
            limit === null
              ? `${fName} can now get an add-on card.`
              : `${fName} can now get an add-on card and spend up to ${getMoney(limit, true)} a month.`,
            `Ask ${fName} to install the Quorvel app.`,
          ]}
        >
          <ShareChannels onShare={(channel) => shareReferral(channel, text, link, true)} />
          <UnderlineButton text="Card benefits" onPress={scrollToGetItNow} />
        </Message>
        <View style={styles.benefits}>
          <Benefits benefits={benefits} />
        </View>
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.l, paddingVertical: DIMENSIONS.SPACING.xl },
  benefits: { alignSelf: 'center', width: DIMENSIONS.CONTAINER_WIDTH },
});
