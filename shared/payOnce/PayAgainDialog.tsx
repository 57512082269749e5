/*
 * Renders the question whether to repeat a payment or loan that may already exist. The parent
 * passes a question to open the dialog and null to close it. Each way out calls the question's
 * `answer`, with true for the "again" button and false for the others.
 */
import { StyleSheet, View } from 'react-native';
import { formatDate } from '../../core/helpers/dates';
import { tinted, VynButton } from '../../ui/buttons/VynButton';
import { StatusMark } from '../../ui/icons/StatusMark';
import { Dialog } from '../../ui/sheets/Dialog';
import { useLastNonNull } from '../../ui/sheets/useLastNonNull';
import { THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';
import type { PayAgainQuestion } from './mayPay';

const texts = {
  payment: {
    made: 'You have already made this payment',
    open: 'Your earlier payment may be pending',
    risk: 'If you pay again, you may be charged twice.',
    again: 'Pay again',
  },
  loan: {
    made: 'You have already taken this loan',
    open: 'Your earlier loan request may be pending',
    risk: 'If you apply again, you may get two loans and have to repay both.',
    again: 'Take another loan',
  },
};

interface PayAgainDialogProps {
  question: PayAgainQuestion | null;
  /**
   * The key itself appears in the text, as in "hasn’t confirmed this loan yet", so a new key must
   * be a word that customers can read.
   */
  of?: keyof typeof texts;
}

/** Asks the customer to confirm a payment that may charge them twice. */
export function PayAgainDialog({ question, of = 'payment' }: PayAgainDialogProps) {
  // Keeps the last question for the texts, while `question` alone decides whether the dialog is
  // visible and who gets the answer. The texts therefore don't vanish when `question` becomes
  // null.
  const shown = useLastNonNull(question);
  const { made, open, risk, again } = texts[of];
  const title = shown?.isMade ? made : open;
  // Does nothing once the question is gone. A second answer to the same question has no effect
  // either, because a promise settles only once.
  const close = () => question?.answer(false);
  return (
    <Dialog isVisible={question !== null} label={title} onClose={close}>
      <StatusMark isGood={null} size={64} />
      <VynText size="m" fontStyle="bold" accessibilityRole="header">
        {title}
      </VynText>
      <View>
        <VynText fontStyle="semiBold" numberOfLines={4} style={styles.text}>
          {shown?.name}
        </VynText>
        {shown?.since && (
          <VynText color={THEME.text_body_main} style={styles.text}>
            {formatDate(new Date(shown.since), 'Do MMMM, h:mm A')}
          </VynText>
        )}
      </View>
      {!shown?.isMade && (
        <VynText color={THEME.text_body_main} style={styles.text}>
          {`Your bank hasn’t confirmed this ${of} yet. ${risk}`}
        </VynText>
      )}
      <VynButton text={shown?.isMade ? 'Done' : 'Wait'} onPress={close} />
      <VynButton
        // Renders a new button for each question. Otherwise a late tap on the previous question could answer the new
        // question.
        key={`${title} ${shown?.id}`}
        text={again}
        {...tinted}
        onPress={() => question?.answer(true)}
      />
    </Dialog>
  );
}

const styles = StyleSheet.create({ text: { lineHeight: 21 } });
