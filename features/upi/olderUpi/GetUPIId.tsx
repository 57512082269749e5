/*
 * Takes free text, picks out the first part shaped like a UPI ID and hands it to `SendMoney` as
 * `payeeUpiId`. The text stays in `entry` until the customer presses "Next", so nothing is judged
 * while they type. If no part matches, `isWrong` opens a dialog over the page and there is no
 * navigation.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { tinted, VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { InputField } from '../../../ui/forms/InputField';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { Dialog } from '../../../ui/sheets/Dialog';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Finds a UPI ID anywhere in the typed text. */
const UPI_ID = /[a-z\d.-]{2,256}@[a-z][a-z]{2,64}/i;

/** Asks for a UPI ID and opens `SendMoney`, which checks it. */
export default function GetUPIId() {
  const navigation = useNavigation();
  const [entry, setEntry] = useState('');
  const [isWrong, setIsWrong] = useState(false);
  const submitUpiId = () => {
    // Without the `g` flag, `match` returns null or an array whose first item is the whole match.
    // "Pay rent@arbor now" therefore gives "rent@arbor", while "rent@ab" gives undefined, because
    // the part after the @ needs at least three letters.
    const payeeUpiId = entry.match(UPI_ID)?.[0];
    setIsWrong(!payeeUpiId);
    if (payeeUpiId) navigation.navigate('SendMoney', { payeeUpiId });
  };
  // Both buttons and the dialog's own closing end here. `entry` is left alone, so the customer can
  // correct the text instead of typing it again.
  const close = () => setIsWrong(false);
  return (
    <Screen
      navigation={navigation}
      screenBgColor={THEME.bg_primary_background}
      footer={<VynButton text="Next" onPress={submitUpiId} />}
    >
      <CommonHeader text="Enter UPI ID" onBackPress={navigation.goBack} />
      <View style={styles.page}>
        <InputField
          label="UPI ID"
          placeholder="name@bank"
          autoCapitalize="none"
          keyboardType="email-address"
          autoFocus
          value={entry}
          setValue={setEntry}
        />
      </View>
      <Dialog isVisible={isWrong} onClose={close} closesBeside={false} label="Alert">
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          Alert
        </VynText>
        <VynText color={THEME.text_body_main}>Please enter a correct UPI ID</VynText>
        <View style={styles.answers}>
          <VynButton text="Cancel" {...tinted} width="48%" onPress={close} />
          <VynButton text="OK" type={VynButtonTypes.ACTIVE} width="48%" onPress={close} />
        </View>
      </Dialog>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    paddingTop: DIMENSIONS.SPACING.l,
  },
  answers: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-between' },
});
