import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { VynText } from '../../../ui/VynText';

/** Confirms a card's first PIN. */
export default function SetCardPinSuccess() {
  const navigation = useNavigation();
  const { bottom } = useInsets();
  const leave = () => {
    navigation.navigate('HomeScreen');
    return true;
  };
  return (
    <Screen navigation={navigation} onBackPress={leave}>
      <View style={styles.content}>
        <StatusMark isGood />
        <VynText size="xl" fontStyle="bold" accessibilityRole="header" style={styles.title}>
          Your card PIN is set
        </VynText>
        <VynText color={THEME.text_body_main} style={styles.text}>
          Your card is ready for ATMs and stores. Keep the PIN to yourself.
        </VynText>
      </View>
      <View style={{ paddingBottom: DIMENSIONS.SPACING.l + bottom }}>
        <VynButton
          text="Go to home"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={leave}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: {
    flex: 1,
    alignSelf: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.r,
  },
  title: { lineHeight: 32 },
  text: { lineHeight: 21 },
});
