/*
 * Takes typed text, picks a UPI ID out of it and opens the `SendMoney` page with that ID. The text
 * is only examined when Next is pressed, so nobody sees an error while still typing. Whether the
 * ID exists isn't checked here, only its form.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { InputField } from '../../../ui/forms/InputField';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS } from '../../../ui/theme/THEME';

/** Wherever it stands in what was typed. */
const UPI_ID = /[a-z\d.-]{2,256}@[a-z][a-z]{2,64}/i;

/** Takes a UPI ID and hands it on to be checked. */
export default function GetUPIId() {
  const navigation = useNavigation();
  const [entry, setEntry] = useState('');
  // Set by a press on Next and cleared by the next edit.
  const [isWrong, setIsWrong] = useState(false);
  // The pattern isn't anchored, so text around the ID is dropped: `pay rent@arbor now` passes on
  // `rent@arbor`. An empty entry, or one like `a@bank` with a single character before the @, gives
  // no match, so the error shows and the page stays.
  const submitUpiId = () => {
    const payeeUpiId = entry.match(UPI_ID)?.[0];
    setIsWrong(!payeeUpiId);
    if (payeeUpiId) navigation.navigate('SendMoney', { payeeUpiId });
  };
  // Clears the error at once, since it was about the text as it stood at the last press.
  const change = (text: string) => {
    setEntry(text);
    setIsWrong(false);
  };
  return (
    <Screen navigation={navigation} statusBgColor="white" barStyle="dark-content" hasSafeArea>
      <CommonHeader text="Enter UPI Id" onBackPress={navigation.goBack} />
      <View style={styles.page}>
        <InputField
          label="UPI ID"
          placeholder="name@bank"
          autoCapitalize="none"
          keyboardType="email-address"
          autoFocus
          value={entry}
          isError={isWrong}
          errMsg="Please Enter correct UPI id"
          setValue={change}
        />
      </View>
      <View style={styles.foot}>
        <VynButton
          text="Next"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={submitUpiId}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center' },
  foot: { paddingBottom: DIMENSIONS.SPACING.l },
});
