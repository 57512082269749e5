/*
 * Draws the email page and connects it to an `EmailSignInFlow`, which holds its state. Button
 * presses and incoming links go to functions that receive the flow, their changes land in
 * `signIn.store`, and `useStore` renders the page again. The flow lives as long as the mounted
 * page, and its `isOpen` flag follows the page, so late results can't navigate or show toasts.
 * Either the loader or the login options are visible, while the dialogs are rendered beside both.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { links } from '../../../platform/links';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { ARROW_TOP, BackArrow } from '../../../ui/headers/BackArrow';
import { PageTitle } from '../../../ui/headers/PageTitle';
import { Icon } from '../../../ui/icons/Icon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { beginVisit } from './beginVisit';
import { EmailSignInFlow } from './EmailSignInFlow';
import { EmailSignInSheets } from './EmailSignInSheets';
import { handleDynamicLink, onPressSendEmail } from './link/emailLink';
import { pressProvider } from './providers/pressProvider';
import { RegisteredEmail } from './RegisteredEmail';
import { WaysToSignIn } from './WaysToSignIn';

/**
 * Page that verifies the customer's email ID, either with a Google, Apple, Microsoft or Yahoo account or with a link
 * that is sent by email.
 */
export default function EmailSignIn() {
  const navigation = useNavigation();
  const otpPhoneNumber = useParams('EmailSignIn')?.otpPhoneNumber;
  // The initializer runs only on the first render, so the page keeps one flow with one store.
  // Later changes of `otpPhoneNumber` don't reach it.
  const [signIn] = useState(() => new EmailSignInFlow(navigation, otpPhoneNumber));
  const state = useStore(signIn.store);

  // Tied to focus and not to mounting, because the customer can come back to this page from
  // another one while it stays mounted.
  useFocusEffect(() => beginVisit(signIn));

  useEffect(() => {
    // The cleanup sets this to false. If the effect runs again for the same flow, navigation and
    // toasts have to work again.
    signIn.isOpen = true;
    // A login link can reach the app in two ways: as an event while it runs, or as the URL that
    // started it. Both end in `handleDynamicLink`.
    const stop = links.onUrl((event) => handleDynamicLink(signIn, event));
    links.launchUrl().then(
      (url) => {
        // There is no URL if the app wasn't started by a link.
        if (url) handleDynamicLink(signIn, { url });
      },
      () => {}, // If the URL that started the app can't be read, there is no login link to handle.
    );
    return () => {
      // From here on `open` and `say` of the flow do nothing, even if a request is still running.
      signIn.isOpen = false;
      stop();
    };
  }, [signIn]);

  const goBack = () => {
    // While the loader is visible, the press is swallowed, so the customer can't leave in the
    // middle of a request.
    if (state.showLoader) return true;
    // For customers with `eligible` or `family`, the back button skips the previous page, because that page would
    // immediately open this page again.
    if (GLOBAL_DATA.eligible || GLOBAL_DATA.family) navigation.navigate('MobileNumber');
    else navigation.goBack();
    // In React Native, a back handler that returns true tells the system that the press was
    // handled, so its default action doesn't follow.
    return true;
  };

  const changeRegisteredEmail = () => {
    EventLogger.actionEvent({ pageName: 'EmailSignIn', action: 'ChangeEmailID' });
    // `signIn.mobile` prefers the number in `GLOBAL_DATA` and uses the route parameter only if
    // that number is unknown.
    navigation.navigate('UpdateEmailAddress', { otpPhoneNumber: signIn.mobile });
  };

  // An absent handler switches an option off: `onChange` and `onEmailLink` are undefined unless
  // their flags are set. `emailAdd` chooses between asking for a new email ID and confirming the
  // registered one. The dialogs stand outside the loader condition, so switching the loader
  // doesn't remove them.
  return (
    <Screen
      navigation={navigation}
      onBackPress={goBack}
      statusBgColor={THEME.bg_primary_background}
      screenBgColor={THEME.bg_primary_background}
      hasSafeArea
    >
      {state.showLoader ? (
        <View style={styles.loader}>
          <LoaderAnimation height={100} width={100} />
          <AnnouncedText color={THEME.text_body_main} style={styles.loaderText}>
            {state.loaderText}
          </AnnouncedText>
        </View>
      ) : (
        <ScrollView contentContainerStyle={styles.page}>
          <View style={styles.bar}>
            <BackArrow icon="arrow-back" color={THEME.text_black} onPress={goBack} />
            <Touchable
              label="Help"
              onPress={() => signIn.change({ showHelpModal: true })}
              style={styles.help}
            >
              <Icon name="help-outline" />
            </Touchable>
          </View>
          <PageTitle size="xxl" fontStyle="bold" textAlign="left">
            {state.emailAdd ? 'What’s your email ID?' : 'Confirm your email ID'}
          </PageTitle>
          <VynText size="m" color={THEME.text_body_main} textAlign="left" style={styles.lead}>
            {state.emailAdd
              ? 'Choose the email ID that you use every day. We’ll send your bills and important updates to it.'
              : 'Log in with the email ID that you registered with Quorvel.'}
          </VynText>
          <RegisteredEmail
            email={state.showFetchedEmail ? state.emailFetched : null}
            onChange={state.updateEmailIDShown ? changeRegisteredEmail : undefined}
          />
          <View style={styles.ways}>
            <WaysToSignIn
              onProvider={(provider) => void pressProvider(signIn, provider)}
              onEmailLink={state.showEmailLinkAuth ? () => onPressSendEmail(signIn) : undefined}
            />
          </View>
          <View style={styles.promise}>
            <Icon name="lock" size={14} color={THEME.text_processing} />
            <VynText size="xxs" color={THEME.text_processing}>
              We only see your email ID. We can’t read your emails.
            </VynText>
          </View>
        </ScrollView>
      )}
      <EmailSignInSheets signIn={signIn} state={state} navigation={navigation} />
    </Screen>
  );
}

/**
 * The minimum height of `loaderText` is two lines of 22, so a change from one line to two doesn't
 * move the animation. `flexGrow` lets a short page fill the screen while a long one still scrolls.
 * The side padding of 7.5% leaves 85% for the content: on a width of 360 that is 27 on each side
 * and 306 between.
 */
const styles = StyleSheet.create({
  loader: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.r },
  loaderText: { width: SCREEN_WIDTH * 0.7, minHeight: 44, lineHeight: 22 },
  page: {
    flexGrow: 1,
    paddingHorizontal: '7.5%',
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: ARROW_TOP,
    marginBottom: DIMENSIONS.SPACING.s,
  },
  help: { width: MIN_TOUCH_SIZE, height: MIN_TOUCH_SIZE, alignItems: 'flex-end', justifyContent: 'center' },
  lead: { lineHeight: 24, marginTop: DIMENSIONS.SPACING.s, marginBottom: DIMENSIONS.SPACING.l },
  ways: { marginTop: DIMENSIONS.SPACING.l },
  promise: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.xs,
    marginTop: DIMENSIONS.SPACING.l,
  },
});
