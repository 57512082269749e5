/*
 * Lays out a request for money and its two answer buttons, for both collect and mandate requests.
 * It keeps no state: the parent card passes in the texts and the answer that is being sent, and
 * gets the pressed answer back through onAnswer. The types here are the contract between the list
 * page, the two parent cards and this layout.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PendingRequest } from '../../../shared/upi/bridge/upiRunners';
import {
  tinted,
  VynButton,
  type VynButtonProps,
  VynButtonTypes,
  VynButtonWidthSize,
} from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import type { Amount } from '../../../ui/money/moneyParts';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { SpamInfoBtn } from './SpamInfoBtn';

/**
 * These words go into the payment data as they are, or with "_MANDATE" added, so renaming one
 * changes what is sent.
 */
export type Answer = 'APPROVE' | 'DECLINE';

export interface AnswerableProps {
  request: PendingRequest;
  /** Shows a message after the customer has approved or declined the request. */
  tell: (news: string) => void;
}

interface RequestCardProps {
  request: PendingRequest;
  /**
   * Small grey text above the name, such as "Paying" or "To".
   */
  lead: string;
  name?: string;
  vpa?: string;
  isVerified: boolean;
  amount: Amount;
  /**
   * Text that is ready to show, as the card doesn't format dates. An empty string leaves "Valid up
   * to:" with nothing after it.
   */
  expiry: string;
  /** The customer's answer that is being sent to the backend. All buttons are disabled until the response arrives. */
  answering: Answer | null;
  onAnswer: (answer: Answer) => void;
  /**
   * Extra details, placed between the expiry and the buttons.
   */
  children?: ReactNode;
}

export function RequestCard(props: RequestCardProps) {
  const { request, lead, name, vpa, isVerified, amount, expiry, answering, onAnswer, children } = props;
  // While an answer is being sent, its button takes the loading look and the other one keeps its
  // own. With 'DECLINE' under way, Decline shows loading and Approve still looks active, but
  // neither can be pressed.
  const button = (answer: Answer, text: string, look: VynButtonProps) => (
    <VynButton
      text={text}
      {...(answering === answer ? { type: VynButtonTypes.LOADING } : look)}
      disabled={answering !== null}
      width={VynButtonWidthSize.SMALL * 0.9}
      onPress={() => onAnswer(answer)}
    />
  );
  return (
    <View style={styles.card}>
      <SpamInfoBtn request={request} />
      <VynText fontStyle="medium" color="inactive">
        {lead}
      </VynText>
      <VynText size="m" fontStyle="medium" style={styles.name}>
        {name}
      </VynText>
      <View style={styles.line}>
        {isVerified && (
          <View role="img" accessibilityLabel="Verified">
            <Icon name="check-circle" size={16} color={THEME.waitlist_blue} />
          </View>
        )}
        <VynText fontStyle="medium" color="inactive" style={styles.shrink}>
          {vpa}
        </VynText>
      </View>
      <MoneyComp amount={amount} size="xl" fontStyle="bold" />
      <VynText size="xxs" color="inactive">{`Valid up to: ${expiry}`}</VynText>
      {children}
      <View style={styles.buttons}>
        {button('DECLINE', 'Decline', tinted)}
        {button('APPROVE', 'Approve', { type: VynButtonTypes.ACTIVE })}
      </View>
    </View>
  );
}

/**
 * The name gets at most three quarters of the card's width, which leaves an eighth free on each
 * side, next to the icon in the corner.
 */
const styles = StyleSheet.create({
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderColor: THEME.divider_grey,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_white,
  },
  name: { maxWidth: DIMENSIONS.CONTAINER_WIDTH * 0.75 },
  line: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  // Without `minWidth`, a long word would overflow the card in browsers.
  shrink: { flexShrink: 1, minWidth: 0 },
  buttons: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    marginTop: DIMENSIONS.SPACING.s,
  },
});
