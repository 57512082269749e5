/*
 * Collects an email ID twice, validates the pair and saves it, then continues towards the video
 * call. The store `useKycCards` decides when the drawer is visible and supplies the next
 * navigation step, while the typed values and the error message are local to `EmailForm`.
 * Validation faults and failed saves share one message, shown below the second field.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { checkEmailValidation } from '../../../core/validators/email';
import { consumeKycError } from '../../../shared/kyc-hub/consumeKycError';
import { KycAPI } from '../../../shared/kyc-hub/KycAPI';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { InputContainer } from '../../../ui/forms/InputContainer';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { useKycCards } from './useKycCards';

/** Asks for a second email ID before the video call. Only iPhone users see this dialog. */
export function AlternateEmailModal() {
  const isVisible = useKycCards((page) => page.askAlternateEmail);
  const closePrompts = useKycCards((page) => page.closePrompts);
  return (
    <Drawer isVisible={isVisible} closeModal={closePrompts} label="Add another email ID">
      <DrawerMarker />
      <EmailForm />
    </Drawer>
  );
}

/**
 * Kept inside the drawer as its own component, because the drawer unmounts its content on closing.
 * The fields and the message therefore start empty at the next opening.
 */
function EmailForm() {
  const navigation = useNavigation();
  const documentNeededNavigation = useKycCards((page) => page.documentNeededNavigation);
  const [email, setEmail] = useState('');
  const [reEmail, setReEmail] = useState('');
  const [errMsg, setErrMsg] = useState<string | null>(null);
  const { isBusy: isSaving, run } = useTask();

  const save = () =>
    run(async () => {
      const fault = checkEmailValidation({ email, reEmail }).errMsg;
      // Set even when there is no fault: null removes the message of an earlier attempt before the
      // new request starts.
      setErrMsg(fault);
      if (fault) return;
      try {
        // The next step is returned to `run` as a function and isn't called here. A falsy answer
        // doesn't throw, but falls through to the message at the end, just like a failed request.
        if (await KycAPI.askAlterneteEmail(email)) return () => documentNeededNavigation(navigation);
      } catch (error) {
        // Leaves before the error is reported or a message is set, since an expired session has
        // its own login dialog. The typed addresses stay in the form.
        if (isSessionExpired(error)) return;
        consumeKycError({ error });
      }
      setErrMsg('We couldn’t save this email ID. Please try again.');
    });
  // Shared by both inputs, so they can't drift apart. `as const` keeps literal types such as
  // 'email-address', which would otherwise widen to string. Both are locked while saving, so the
  // visible text stays the one being sent.
  const field = {
    keyboardType: 'email-address',
    autoCapitalize: 'none',
    disabled: isSaving,
    noShadow: true,
  } as const;
  return (
    <SheetScroll
      footer={
        <VynButton text="Save and continue" type={VynButtonTypes.ACTIVE} loading={isSaving} onPress={save} />
      }
    >
      <View style={styles.content}>
        <VynText size="r" fontStyle="bold" accessibilityRole="header">
          Add another email ID
        </VynText>
        <VynText color={THEME.text_body_main}>
          If your first email ID doesn’t work, we’ll send your video call link to this one.
        </VynText>
        <InputContainer {...field} id="email" label="Email ID" value={email} setValue={setEmail} />
        <InputContainer
          {...field}
          id="reEmail"
          label="Enter email ID again"
          value={reEmail}
          setValue={setReEmail}
          isError={errMsg !== null}
          errMsg={errMsg}
        />
      </View>
    </SheetScroll>
  );
}

const styles = StyleSheet.create({
  content: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.sm,
    paddingBottom: DIMENSIONS.SPACING.sm,
  },
});
