/*
 * Takes a UPI ID, looks up its owner's name, and sends ₹1 once the applicant has confirmed that
 * name. Both requests go through take, which runs them as one task at a time of the page and hands
 * errors to fail. A step resolves to a function where the applicant must move to another page, and
 * to undefined where they stay. The state sheet holds the one sheet that is open, and a result
 * replaces the whole form with the result page.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { API_URLS } from '../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import type { PennyDrop } from '../../../shared/bank-verification/pennyDrop';
import { Touchable } from '../../../ui/buttons/Touchable';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { tinted, VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { InputField } from '../../../ui/forms/InputField';
import { PageTitle } from '../../../ui/headers/PageTitle';
import { Screen } from '../../../ui/Screen';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { InfoSheet } from '../../../ui/sheets/InfoSheet';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { HelpWebView } from '../../../ui/web/HelpWebView';
import { ReversePennyContainer } from '../reverse/ReversePennyContainer';
import { useReversePenny } from '../reverse/useReversePenny';
import { DropResult } from './DropResult';
import { dropPenny, logPennyDrop, logPennyPage, NAME_ERROR, ownerOf } from './pennyDrop';
import { suggestedUpiIds } from './suggestedUpiIds';
import { forgetUnanswered, useUnanswered } from './useUnanswered';

const page = 'PennyDropDetails';
type Sheet = 'confirm' | 'name' | 'help';

/** Lets an applicant verify a bank account with its UPI ID. */
export default function PennyDropDetails() {
  // A new visit number changes the key, so React mounts Entry afresh. Without it, a page that is
  // still mounted would keep its old state and wouldn't read the form data stored by
  // useUnanswered.
  return <Entry key={useParams(page)?.visit} />;
}

function Entry() {
  const navigation = useNavigation();
  const reversePenny = useReversePenny(useParams(page));
  // The stored UPI ID is read during the first render, before the effect below clears the store.
  // From then on only this state holds it, so a later visit doesn't find outdated data.
  const [vpa, setVpa] = useState(() => useUnanswered.getState().vpa);
  const [isRejected, setIsRejected] = useState(false);
  const [suggestions, setSuggestions] = useState<string[]>([]);
  const [verifiedName, setVerifiedName] = useState('');
  const { isBusy, run } = useTask();
  const [sheet, setSheet] = useState<Sheet | null>(null);
  // Null shows the form, 'failed' the page with advice, and a PennyDrop the page with the receipt.
  const [result, setResult] = useState<PennyDrop | 'failed' | null>(null);

  useFocusEffect(() => logPennyPage(page));
  useEffect(forgetUnanswered, []);
  // The suggestions may arrive after the page has closed, and isOpen then drops them. No rejection
  // is handled here because suggestedUpiIds turns its failures into an empty list.
  useEffect(() => {
    let isOpen = true;
    suggestedUpiIds().then((ids) => isOpen && setSuggestions(ids));
    return () => {
      isOpen = false;
    };
  }, []);

  // Typing and pressing a suggestion both come through here, so either one removes the error mark
  // of a rejected UPI ID.
  const enter = (text: string) => {
    setVpa(text);
    setIsRejected(false);
  };
  // Status 412 leads to the app lock page and keeps the UPI ID. Status 400 empties the field and
  // marks it. Other errors show a toast, and those without an HTTP status are also reported. A
  // failed lookup with status 500 thus keeps the text, while the same status after Confirm clears
  // it.
  const fail = (name: string, error: unknown): (() => void) | undefined => {
    const status = httpStatusOf(error);
    if (status === 412) return () => navigation.navigate('PennyDropAppLock');
    if (status === 400 || name === 'pennyVerification') setVpa('');
    if (status === 400) setIsRejected(true);
    else {
      const otherwise = status === undefined ? 'Error in service' : 'Please try after some time';
      showErrorToast(error, { 500: 'Service Unavailable' }, otherwise, 'long');
      if (status === undefined) sendErrorToFirebase(`Error in ${name} in ${page} ${error}`);
    }
    return undefined;
  };
  // The name tells fail which step went wrong, and it also appears in the report. What fail
  // returns becomes the result of the task, just like the result of a successful step.
  const take = (name: string, step: () => Promise<(() => void) | undefined>) =>
    run(() => step().catch((error) => fail(name, error)));

  // No money moves here. The UPI ID is sent without surrounding spaces, and the button that calls
  // this is inactive while nothing else is in the field.
  const validate = () =>
    take('pennyValidateVpa', async () => {
      setVerifiedName(await ownerOf(vpa.trim()));
      setSheet('confirm');
    });

  const verify = () => {
    postHogCapture.tocuhEvent({ action: 'Confirm_upi', pageName: `Page_${page}` });
    setSheet(null);
    return take('pennyVerification', async () => {
      const drop = await dropPenny(API_URLS.startPennyVerification, { vpa: vpa.trim(), dropPenny: true });
      // An undefined drop means that the outcome is unknown. The UPI ID is stored before leaving,
      // so that the form is filled in if StatusScreen leads back here.
      if (!drop) {
        useUnanswered.setState({ vpa });
        return () => navigation.navigate('StatusScreen');
      }
      // A drop with status true counts as verified whatever nameMatched says. With status false,
      // nameMatched false opens the name sheet, and nameMatched true shows the failure page. The
      // field is emptied in both of these cases, so that a different UPI ID can be typed.
      if (!drop.status) setVpa('');
      if (!drop.status && !drop.nameMatched) setSheet('name');
      else {
        // The name sheet isn't logged as a conversion; a verified account is logged as 1 and a
        // failure as 2.
        logPennyDrop(page, drop.status ? 1 : 2, drop.status);
        setResult(drop.status ? drop : 'failed');
      }
    });
  };

  // This return must stay below all hooks, because React needs the same hooks in each render.
  // Entry remains mounted meanwhile, so Try again brings back the form, with the field already
  // emptied by verify.
  if (result)
    return (
      <DropResult
        result={result}
        advice="We couldn’t send ₹1 to this UPI ID. Please try again, or use a different UPI ID."
        onContinue={() => navigation.navigate('StatusScreen')}
        onRetry={() => setResult(null)}
      />
    );

  return (
    <Screen
      navigation={navigation}
      onBackPress={() => true}
      isLoading={isBusy}
      statusBgColor={THEME.bg_primary_background}
      screenBgColor={THEME.bg_primary_background}
      footer={
        <VynButton
          text="Verify"
          type={vpa.trim() ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
          onPress={validate}
        />
      }
    >
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <PageTitle size="l" fontStyle="bold">
          Verify Bank Account
        </PageTitle>
        <VynText color={THEME.text_body_main}>
          We’ll send ₹1 to your bank account to check that it is yours.
        </VynText>
        <InputField
          label="UPI ID"
          keyboardType="email-address"
          autoCapitalize="none"
          value={vpa}
          setValue={enter}
          isError={isRejected}
          errMsg="Please enter a valid UPI ID"
        />
        {suggestions.length > 0 && (
          <View style={styles.suggestions}>
            {suggestions.map((id) => (
              <Touchable key={id} onPress={() => enter(id)} style={styles.suggestion}>
                <VynText size="xs" color="primary">
                  {id}
                </VynText>
              </Touchable>
            ))}
          </View>
        )}
        <ReversePennyContainer penny={reversePenny} />
        <UnderlineButton text="Need help?" onPress={() => setSheet('help')} />
      </ScrollView>
      <Drawer
        isVisible={sheet === 'confirm'}
        closeModal={() => setSheet(null)}
        label="Confirm your bank account"
      >
        <DrawerMarker />
        <View style={styles.sheet}>
          <VynText size="m" fontStyle="bold" accessibilityRole="header">
            UPI ID you entered belongs to
          </VynText>
          <VynText size="l" fontStyle="bold" color="primary" numberOfLines={2}>
            {verifiedName}
          </VynText>
          <VynText>
            Please confirm if this account belongs to you, we will deposit ₹1 in it upon confirmation
          </VynText>
          <View style={styles.buttons}>
            <VynButton
              {...tinted}
              text="Change UPI ID"
              width={VynButtonWidthSize.SMALL}
              onPress={() => {
                // With the field emptied, Verify stays inactive until another UPI ID is entered,
                // so the rejected owner can't be looked up again by mistake.
                setSheet(null);
                setVpa('');
              }}
            />
            <VynButton
              text="Confirm"
              type={VynButtonTypes.ACTIVE}
              width={VynButtonWidthSize.SMALL}
              onPress={verify}
            />
          </View>
        </View>
      </Drawer>
      <InfoSheet
        isVisible={sheet === 'name'}
        onClose={() => setSheet(null)}
        icon="person"
        title={NAME_ERROR}
        text="We were unable to match your name with the UPI ID you entered, please retry with a different UPI ID."
        button="Retry"
      />
      <HelpWebView
        isVisible={sheet === 'help'}
        close={() => setSheet(null)}
        address={API_URLS.onBoardingAssistantPennyDrop}
        mobile={GLOBAL_DATA.mobileNumber}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, padding: DIMENSIONS.SPACING.l },
  suggestions: { flexDirection: 'row', flexWrap: 'wrap', gap: DIMENSIONS.SPACING.s },
  suggestion: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    borderRadius: 20,
    backgroundColor: THEME.bg_blue_tint,
  },
  sheet: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.l,
  },
  buttons: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
});
