import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { callBot } from '../../../shared/support/callBot';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface AskInChatProps {
  title: string;
  /** Text for which the customer has searched. The chat starts with this text. */
  question?: string | null;
}

/** Button for the support chat, for customers who didn't find an answer in the help pages. */
export function AskInChat({ title, question = null }: AskInChatProps) {
  const navigation = useNavigation();
  const open = () =>
    callBot(navigation, {
      calledFrom: 'help',
      botType: 'Haptik',
      redirectionType: 'BOT',
      botLaunchMessage: question,
    });
  return (
    <View style={styles.column}>
      <RoundIcon name="chat" size={72} />
      <VynText size="m" fontStyle="bold">
        {title}
      </VynText>
      <VynText color={THEME.text_body_main}>Ask us in the chat</VynText>
      <VynButton
        text="Chat with us"
        type={VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.LARGE}
        onPress={open}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.xxxl,
  },
});
