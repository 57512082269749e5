/*
 * Builds a message from the bank in the route's params and the phone numbers in the client's
 * session, then offers two ways on: choosing a bank again, or verifying another mobile number. It
 * sends no request and changes no state, so what it shows depends only on what earlier steps of
 * the consent flow left behind.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { numbersOf } from '../finvu/SessionData';
import { ConsentFlowPage } from '../journey/ConsentFlowPage';
import { useClient } from '../journey/useClient';
import { AddBankAccountBtn } from './AddBankAccountBtn';

/** Says that the selected bank has no account for the customer's phone numbers. */
export default function AccountAggregatorAccountNotFound() {
  const navigation = useNavigation();
  // Two numbers A and B become "A or B". With no numbers the result is an empty string, which
  // counts as missing below.
  const numbers = numbersOf(useClient().session).join(' or ');
  const bankName = useParams('AccountAggregatorAccountNotFound')?.selectedBank?.fipName;
  // The detailed sentence needs both the bank's name and a number, since it would have a gap
  // without either. If one is missing, the general sentence is shown instead.
  const message =
    bankName && numbers
      ? `The ${bankName} account you've selected isn't linked to the mobile number ${numbers}.`
      : "The account you've selected isn't linked to your registered mobile number.";
  return (
    <ConsentFlowPage
      title="Account Not Found"
      screenBgColor={THEME.bg_primary_background}
      footer={
        <>
          <AddBankAccountBtn />
          <UnderlineButton
            text="Have Another Mobile Number?"
            onPress={() => navigation.navigate('AccountAggregatorAlternateMobileNumber')}
            btnStyle={styles.other}
          />
        </>
      }
    >
      <ScrollView contentContainerStyle={styles.card}>
        <RoundIcon name="search" size={70} />
        <VynText fontStyle="medium" style={styles.text}>
          {message}
        </VynText>
      </ScrollView>
    </ConsentFlowPage>
  );
}

const styles = StyleSheet.create({
  card: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    marginTop: DIMENSIONS.SPACING.xxl,
    padding: DIMENSIONS.SPACING.l,
  },
  text: { lineHeight: 22 },
  other: { alignSelf: 'center', paddingVertical: DIMENSIONS.SPACING.s },
});
