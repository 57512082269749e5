import { useNavigation } from '../../../core/navigation/useNavigation';
import { ResultPage } from '../../../ui/ResultPage';

/** Page that is shown after the customer has set the first PIN of a card. */
export default function SetCardPinSuccess() {
  const navigation = useNavigation();
  const leave = () => {
    navigation.navigate('HomeScreen');
    return true;
  };
  return (
    <ResultPage
      isGood
      title="Your card PIN is set"
      text="You need this PIN in stores and at ATMs. Never share it with anyone."
      button="Go to home"
      onPress={leave}
      onBackPress={leave}
    />
  );
}
