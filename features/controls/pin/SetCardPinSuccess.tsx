import { useNavigation } from '../../../core/navigation/useNavigation';
import { ResultView } from '../../../ui/ResultView';
import { Screen } from '../../../ui/Screen';

/** Confirms a card's first PIN. */
export default function SetCardPinSuccess() {
  const navigation = useNavigation();
  const leave = () => {
    navigation.navigate('HomeScreen');
    return true;
  };
  return (
    <Screen navigation={navigation} onBackPress={leave} hasSafeArea>
      <ResultView
        isGood
        title="Your card PIN is set"
        text="Your card is ready for ATMs and stores. Keep the PIN to yourself."
        button="Go to home"
        onPress={leave}
      />
    </Screen>
  );
}
