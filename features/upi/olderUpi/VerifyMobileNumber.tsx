/*
 * Gets an encrypted message from the older UPI service and sends it by SMS from the customer's
 * phone, then hands the same message to CreateActivateUpiId. The SIM cards are read once when the
 * page opens, and the result decides how the SMS goes out: through the chosen SIM, or through the
 * phone's SMS app if the list is empty. Nothing is sent before the customer presses "Next". If the
 * message can't be fetched or sent, the customer stays here and can try again.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { stringAt } from '../../../core/helpers/lookups';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { settings } from '../../../core/settings';
import { os } from '../../../platform/os';
import { permissions } from '../../../platform/permissions';
import { type SimCard, sms } from '../../../platform/sms';
import { toast } from '../../../platform/toast';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { RadioRows } from '../../../ui/forms/RadioRows';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { askPsp, pspDevice } from './askPsp';

/**
 * Sends the verification SMS and returns true if it was sent. Without `sim`, the customer sends the SMS in the phone's
 * SMS app.
 */
async function sendSmsFunction(message: string, sim: SimCard | undefined): Promise<boolean> {
  const number = settings.psp.smsNumber;
  // The SMS app reports what the customer did, so a message that was closed without sending
  // returns false.
  if (!sim) return (await sms.compose('psp', number, message)) === 'sent';
  sms.sendSmsThroughSim('psp', number, message, sim.subscriptionId);
  return true;
}

/**
 * Returns the phone's SIM cards. Returns an empty list on iPhones, or if the customer has refused a permission. The
 * customer must then send the verification SMS in the phone's SMS app.
 */
async function readSims(): Promise<readonly SimCard[]> {
  if (os.name === 'ios') return [];
  const answers = Object.values(await permissions.requestMany(['READ_PHONE_STATE', 'SEND_SMS']));
  // Both permissions are needed, one to list the SIM cards and one to send through them, so a
  // single refusal leads to the SMS app.
  if (answers.some((answer) => answer !== 'granted')) return [];
  return Object.values(await sms.getSimCardDetails());
}

/** Verifies the card's registered mobile number by SMS. This is the first step to create a UPI ID. */
export default function VerifyMobileNumber() {
  const navigation = useNavigation();
  // Undefined while the SIM cards are being read. An empty list means that the SMS app will be
  // used, so the two must stay distinct.
  const [sims, setSims] = useState<readonly SimCard[]>();
  // Position in `sims`, not the subscription id. Position 0 is the row labelled "SIM 1".
  const [simSelected, setSimSelected] = useState<number>();
  const { isBusy, run } = useTask();
  // A failed read becomes an empty list, which keeps the SMS app available. `void` stops the
  // effect from returning a promise, because React expects a cleanup function or nothing.
  useEffect(() => void readSims().then(setSims, () => setSims([])), []);

  const next = () =>
    run(async () => {
      const { status, data } = await askPsp('encryptedMessage', pspDevice);
      // False or undefined if the message is missing, and then no SMS is sent.
      const encryptedMessage = status === 200 && stringAt('encryptedMsgDetails.encryptedMessage', data);
      // Stays undefined if the list is empty, which makes sendSmsFunction open the SMS app.
      const sim = sims?.find((_, slot) => slot === simSelected);
      if (encryptedMessage && (await sendSmsFunction(encryptedMessage, sim).catch(() => false)))
        return () => navigation.navigate('CreateActivateUpiId', { encryptedMessage });
      toast.show('We couldn’t verify your mobile number. Please try again', 'long');
    });

  // Compares with undefined because 0 is a valid choice. While `sims` is still undefined, the
  // button stays inactive, so the SMS app isn't used before the SIM cards are known.
  const canGoOn = sims?.length === 0 || simSelected !== undefined;
  return (
    <Screen
      navigation={navigation}
      statusBgColor="white"
      barStyle="dark-content"
      isLoading={isBusy}
      onBackPress={() => true}
      footer={
        <>
          <VynText size="xxs" color={THEME.text_gray}>
            Standard SMS Charges will Apply
          </VynText>
          <VynButton
            text="Next"
            type={canGoOn ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
            onPress={next}
          />
        </>
      }
    >
      <CommonHeader text="Verify Mobile Number" onBackPress={navigation.goBack} />
      <View style={styles.page}>
        <RoundIcon name="sim-card" size={120} />
        <VynText color={THEME.text_body_main} style={styles.width}>
          {'Choose your phone number linked with Quorvel.'}
        </VynText>
        <View style={styles.width}>
          <RadioRows
            label="Choose your SIM"
            options={(sims ?? []).map(
              ({ carrierName, displayName = '' }, slot) =>
                `SIM ${slot + 1} - ${(carrierName ?? displayName).toUpperCase()}`,
            )}
            chosen={simSelected}
            onChoose={setSimSelected}
          />
        </View>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', gap: DIMENSIONS.SPACING.l },
  width: { width: DIMENSIONS.CONTAINER_WIDTH },
});
