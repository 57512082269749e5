/*
 * Draws one waiting debit as a card and follows its answer through three stages. The card doesn't
 * store the answer: a press goes up through onAnswer, and the result comes back through the shared
 * answers that useDebitAnswers reads. With no answer both buttons can be pressed, with an answer
 * under way the chosen one shows loading, and once it is received the buttons give way to a line
 * with the outcome.
 */
import { memo, use } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WaitingDebit } from '../../../../shared/subscriptions/mandates/CardMandate';
import { afaStatusObj } from '../../../../shared/subscriptions/mandates/processData';
import { AnnouncedText } from '../../../../ui/AnnouncedText';
import { InfoNoteContainer } from '../../../../ui/boxes/InfoNoteContainer';
import { RowPlace } from '../../../../ui/buttons/taps';
import { tinted, VynButton, VynButtonTypes } from '../../../../ui/buttons/VynButton';
import { CategoryIcon } from '../../../../ui/categories/CategoryIcon';
import { Icon } from '../../../../ui/icons/Icon';
import { MoneyComp } from '../../../../ui/money/MoneyComp';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { type DebitAnswer, outcomes, useDebitAnswers } from './debitAnswers';
import { useLockWarning } from './useLockWarning';

interface ConsentContainerProps {
  item: WaitingDebit;
  /**
   * Pass a function that stays the same between renders. A new one each time would make memo
   * useless and draw every card again.
   */
  onAnswer: (debit: WaitingDebit, answer: DebitAnswer) => void;
}

/** Shows a debit that needs the customer's approval, with buttons to approve or reject it. */
export const ConsentContainer = memo(function ConsentContainer({ item, onAnswer }: ConsentContainerProps) {
  // The answers are keyed by notification_id, so two debits with the same id would show the same
  // answer. The result is undefined as long as this debit has none.
  const given = useDebitAnswers((answers) => answers[item.notification_id]);
  const lockWarning = useLockWarning();
  // The warning appears above the buttons of all debits, so another debit's button can move under the customer's finger.
  const place = `${use(RowPlace)} ${lockWarning}`;
  // The default replaces only undefined. It is also used in the accessibility labels, so the
  // buttons are read with a recipient even if the merchant is missing.
  const { merchant = 'A merchant', merchantLogo, category, afaTime, mandateAmount } = item;
  // Gives undefined without an answer, which leaves the button's type unset. If the answer is
  // REJECT, the Reject button gets LOADING and the Approve button gets INACTIVE.
  const typeOf = (answer: DebitAnswer) =>
    given?.answer === answer ? VynButtonTypes.LOADING : given && VynButtonTypes.INACTIVE;
  // The lock warning is shown for an unanswered or approved debit, and disappears as soon as the
  // answer is REJECT, even before it is received.
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <CategoryIcon category={category} merchantLogo={merchantLogo} isSquare />
        <View style={styles.texts}>
          <VynText fontStyle="bold" textAlign="left" numberOfLines={2}>
            {merchant}
          </VynText>
          <View style={styles.line}>
            <VynText size="xxs" textAlign="left" color={THEME.text_body_main} style={styles.day}>
              {afaTime && `Debit date: ${afaTime}`}
            </VynText>
            {mandateAmount !== undefined && <MoneyComp amount={mandateAmount} size="m" />}
          </View>
        </View>
      </View>
      {given?.answer !== afaStatusObj.REJECT && lockWarning && (
        <InfoNoteContainer text={lockWarning} style={{ containerWidth: '100%' }} />
      )}
      {given?.isReceived ? (
        <Outcome answer={given.answer} />
      ) : (
        <RowPlace value={place}>
          <View style={styles.buttons}>
            <VynButton
              text="Reject"
              accessibilityLabel={`Reject the payment to ${merchant}`}
              width="48%"
              {...tinted}
              type={typeOf(afaStatusObj.REJECT)}
              disabled={given !== undefined}
              onPress={() => onAnswer(item, afaStatusObj.REJECT)}
            />
            <VynButton
              text="Approve"
              accessibilityLabel={`Approve the payment to ${merchant}`}
              width="48%"
              type={typeOf(afaStatusObj.SUCCESS)}
              onPress={() => onAnswer(item, afaStatusObj.SUCCESS)}
            />
          </View>
        </RowPlace>
      )}
    </View>
  );
});

/**
 * The keys must match the values of DebitAnswer, because Outcome looks up the icon with the answer
 * itself. A new kind of answer needs an entry here and in outcomes.
 */
const looks = {
  SUCCESS: { name: 'check-circle', color: THEME.state_success },
  REJECT: { name: 'cancel', color: THEME.text_overdue },
} as const;

const Outcome = ({ answer }: { answer: DebitAnswer }) => (
  <View style={styles.outcome}>
    <Icon {...looks[answer]} />
    <AnnouncedText fontStyle="bold">{`You ${outcomes[answer]} this payment`}</AnnouncedText>
  </View>
);

const styles = StyleSheet.create({
  card: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    marginBottom: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  line: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  day: { flex: 1 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', gap: DIMENSIONS.SPACING.s },
  outcome: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.s,
  },
});
