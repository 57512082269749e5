/*
 * Presents the invitation with its spending limit and benefits, and lets the person accept it
 * after ticking the terms. When the page gets focus, the invitation is invalidated and fetched
 * again; the page is loading until there is one, and a failure without one leads to ErrorScreen.
 * Accepting runs in useAcceptInvite, whose isBusy flag holds Back and gives the button its loading
 * type. Separately, a timer started on mount scrolls the page down once.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { openLink } from '../../../core/links/openLink';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { analytics } from '../../../platform/analytics';
import { callBot } from '../../../shared/support/callBot';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { CheckBoxContainer } from '../../../ui/forms/CheckBoxContainer';
import { Message } from '../../../ui/Message';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { Benefits } from '../Benefits';
import { familyInvitation } from './familyInvitation';
import { useAcceptInvite } from './useAcceptInvite';
import { WelcomeIllustration } from './WelcomeIllustration';

/**
 * Each row starts with an icon name and a heading, followed by one or more lines of text; the
 * second row has two.
 */
const benefits = [
  ['favorite', 'Lifetime Free', 'This card is free for life. No hidden fees/charges'],
  ['star', '5X Rewards', 'Among lowest in the market', 'No other charges on forex txns'],
  ['tune', 'Powerful App', 'Control card entirely from app: Limits, Contactless, Online/Offline'],
] as const;

/**
 * The page scrolls to the benefits after this delay, so that the family member can first read who sent the invitation.
 */
const PAUSE_BEFORE_BENEFITS_MS = 5000;

/**
 * Being busy wins over the tick, so the button keeps its loading type even if the box is unticked
 * while the request runs.
 */
function buttonType(isBusy: boolean, hasAgreed: boolean): VynButtonTypes {
  if (isBusy) return VynButtonTypes.LOADING;
  return hasAgreed ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE;
}

/** Shows the invitation to get an add-on card. The invited person can accept the invitation here. */
export default function FamilyOfferScreen() {
  const navigation = useNavigation();
  const { data: invitation, hasFailed } = familyInvitation.useData();
  // Starts unticked on each mount, so the Accept button is inactive until the person agrees.
  const [conditionsAccepted, setConditionsAccepted] = useState(false);
  const { isBusy, acceptInvite } = useAcceptInvite();
  // Null while the ScrollView isn't mounted, hence the optional call in the timer's callback.
  const page = useRef<ScrollView>(null);

  // The invalidation has to come first. Otherwise an invitation from an earlier visit could
  // satisfy fetchIfNeeded, and the page might show an outdated limit.
  useFocusEffect(() => {
    familyInvitation.invalidate();
    familyInvitation.fetchIfNeeded();
  });
  useEffect(() => {
    // The offset is a fixed 500 and isn't measured, so it has to be adjusted if the content above
    // the benefits changes its height noticeably.
    const scrollToGetItNow = () => page.current?.scrollTo({ y: 500, animated: true });
    // The empty dependency list starts the timer once per mount, so coming back to a page that is
    // still mounted doesn't scroll it again.
    const timer = setTimeout(scrollToGetItNow, PAUSE_BEFORE_BENEFITS_MS);
    // Stops the timer if the page is unmounted before the five seconds are over.
    return () => clearTimeout(timer);
  }, []);
  // Opens an error page if the invitation couldn't be loaded, because nobody should accept a card without knowing its
  // limit.
  useEffect(() => {
    // A failure alone isn't enough to leave: if an earlier fetch has supplied an invitation, a
    // later failure keeps the page as it is. The effect runs again when either value changes, so
    // the order in which they change doesn't matter.
    if (hasFailed && !invitation) navigation.whenFocused(() => navigation.navigate('ErrorScreen'));
  }, [hasFailed, invitation, navigation]);

  // Opening the terms doesn't tick the box; the person still has to do that.
  const readTerms = () => {
    analytics.event('Action_LiteOfferPageTnC');
    openLink(API_URLS.liteTermsAndConditions);
  };

  // The limit is compared with undefined, so a limit of 0 is still shown and only a missing one
  // hides the block. The title uses "Your family" if the name is missing or empty.
  return (
    <Screen
      navigation={navigation}
      isLoading={!invitation}
      // Back does nothing while the invitation is being accepted, because the previous page would show the invitation
      // again.
      onBackPress={() => isBusy}
      statusBgColor={THEME.bg_primary_background}
      screenBgColor={THEME.bg_primary_background}
      footer={
        <>
          <VynButton text="Accept" type={buttonType(isBusy, conditionsAccepted)} onPress={acceptInvite} />
          <UnderlineButton
            text="Need help?"
            onPress={() => callBot(navigation, { calledFrom: 'offersScreen' })}
          />
        </>
      }
    >
      <ScrollView ref={page} contentContainerStyle={styles.page}>
        <Message
          picture={<WelcomeIllustration />}
          title={`${invitation?.primaryName || 'Your family'} has invited you to get an add-on card`}
          subject={
            invitation?.limit !== undefined && (
              <View style={styles.limit}>
                <VynText color={THEME.text_body_main}>Monthly Spends Limit</VynText>
                <MoneyComp amount={invitation.limit} size="t36" hideSuperScript />
              </View>
            )
          }
        />
        <View style={styles.benefits}>
          <Benefits benefits={benefits} />
        </View>
        <CheckBoxContainer
          isChecked={conditionsAccepted}
          onChecked={setConditionsAccepted}
          text="I have read and agree to the terms and conditions"
        />
        <UnderlineButton text="Read the terms and conditions" onPress={readTerms} />
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.l, paddingVertical: DIMENSIONS.SPACING.l },
  limit: { alignItems: 'center' },
  benefits: { alignSelf: 'center', width: DIMENSIONS.CONTAINER_WIDTH },
});
