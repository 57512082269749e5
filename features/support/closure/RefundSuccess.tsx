import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** The refund of a purchase is on its way to the customer's bank account. */
export default function RefundSuccess() {
  const navigation = useNavigation();
  const amount = useParams('RefundSuccess')?.amount;
  return (
    <Screen navigation={navigation} hasSafeArea>
      <View style={styles.middle}>
        <StatusMark isGood />
        <VynText size="l" fontStyle="bold" accessibilityRole="header">
          Transfer Request Received
        </VynText>
        <VynText color={THEME.text_body_main} style={styles.text}>
          {`Refund transfer ${amount === undefined ? '' : `of Rs ${amount} `}has been initiated to your bank account as per your request. Refund amount usually takes 5-7 working days to reflect in your bank account.`}
        </VynText>
      </View>
      <View style={styles.button}>
        <VynButton
          text="Continue"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={() => navigation.navigate('HomeScreen')}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  middle: {
    flex: 1,
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.r,
  },
  text: { lineHeight: 22 },
  button: { alignSelf: 'center', marginBottom: DIMENSIONS.SPACING.l },
});
