/*
 * Looks up the token of a saved card and, depending on the answer, renders a spinner, a sentence
 * with a link to the terms, or a check box for saving the card. The parent owns the consent: the
 * lookup and the check box both write to it through `setConsent`, and the next render picks the
 * view from it. Only the loading flag and the expanded explanation are kept here. The lookup
 * starts in a focus effect, whose cleanup makes the component ignore a late answer.
 */
import { type Dispatch, type SetStateAction, useState } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { DashedLine } from '../../../ui/DashedLine';
import { SquareCheckBox } from '../../../ui/forms/SquareCheckBox';
import { Icon } from '../../../ui/icons/Icon';
import { Spinner } from '../../../ui/Spinner';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { STORE_MITC } from '../STORE_MITC';
import { getCardTokens } from './getCardTokens';

/** Customer's decision to save the card for later payments, and the token of a card that is already saved. */
export interface CardConsent {
  saveCard: boolean;
  /** Token of the saved card. Undefined if the card isn't saved yet. */
  paymentToken?: { tokenNumber: string };
}

interface TokenizeCardProps {
  /** Service name in the backend, such as "STORE". */
  service: string;
  bodyData: object;
  consent: CardConsent;
  setConsent: Dispatch<SetStateAction<CardConsent>>;
  /** Opens the terms and conditions of the product. */
  handleFeatureTnc: () => void;
  width?: DimensionValue;
}

const reasons = ['Avoid entering card details each time', 'Protect your card from unauthorized use'];

/**
 * Asks whether to save the credit card for later payments. If the card is already saved, only shows a link to the
 * terms.
 */
export function TokenizeCard({
  service,
  bodyData,
  consent,
  setConsent,
  handleFeatureTnc,
  width = '100%',
}: TokenizeCardProps) {
  // Becomes false with the first accepted answer and never true again, so a later lookup runs
  // behind the content that is already visible.
  const [isLoading, setIsLoading] = useState(true);
  const [isExpanded, setIsExpanded] = useState(false);

  useFocusEffect(() => {
    // Belongs to one run of the effect. The cleanup sets it to false, so an answer that arrives
    // afterwards changes neither the consent nor the spinner.
    let isNewest = true;
    const tell = (next: SetStateAction<CardConsent>) => {
      if (!isNewest) return;
      setConsent(next);
      setIsLoading(false);
    };
    // A found token replaces the whole consent and resets `saveCard`. A rejection, whether no card
    // is saved or the request failed, drops any old token but keeps `saveCard`: { saveCard: true,
    // paymentToken } becomes { saveCard: true }. The updater form reads the newest consent,
    // including a tick made while the request ran.
    getCardTokens(service, bodyData).then(
      (tokenNumber) => tell({ saveCard: false, paymentToken: { tokenNumber } }),
      () => tell(({ saveCard }) => ({ saveCard })),
    );
    return () => {
      isNewest = false;
    };
  });

  const box = [styles.box, { width }];
  // Comes first, because until the first answer a missing token doesn't mean that the card is
  // unsaved.
  if (isLoading)
    return (
      <View style={box}>
        <Spinner size="large" color={THEME.bg_button} />
      </View>
    );
  if (consent.paymentToken)
    return (
      <View style={box}>
        <VynText size="xxs">
          By proceeding, I agree to the <Terms onPress={handleFeatureTnc} />
        </VynText>
      </View>
    );
  return (
    <View style={box}>
      <View style={styles.row}>
        <SquareCheckBox
          label="Secure your card as per RBI guidelines"
          size={20}
          fillColor={THEME.bg_button}
          isChecked={consent.saveCard}
          onChange={(saveCard) => setConsent({ saveCard })}
          CheckBoxStyle={styles.check}
        />
        <VynText size="xxs" textAlign="left" style={styles.text}>
          Secure your card as per RBI guidelines and agree to the{' '}
          <Terms onPress={() => STORE_MITC.openStoreLink('termsAndCond')} />
        </VynText>
        <Touchable
          label="Why is it important?"
          state={{ expanded: isExpanded }}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.arrow}
        >
          <Icon
            name={isExpanded ? 'keyboard-arrow-up' : 'keyboard-arrow-down'}
            size={28}
            color={THEME.waitlist_blue}
          />
        </Touchable>
      </View>
      {isExpanded && (
        <View style={styles.explanation}>
          <DashedLine />
          <VynText size="s" fontStyle="bold" textAlign="left">
            Why is it important?
          </VynText>
          {['This will enable a seamless payment experience', ...reasons.map((reason) => `• ${reason}`)].map(
            (line) => (
              <VynText key={line} size="xxs" textAlign="left">
                {line}
              </VynText>
            ),
          )}
        </View>
      )}
    </View>
  );
}

/**
 * The caller passes the target: the product's terms for a saved card, the store's terms beside the
 * check box.
 */
const Terms = ({ onPress }: { onPress: () => void }) => (
  <VynText size="xxs" fontStyle="bold" underline accessibilityRole="link" onPress={onPress}>
    Terms & conditions.
  </VynText>
);

/**
 * `minHeight` lets the box grow when the explanation opens.
 */
const styles = StyleSheet.create({
  // The box has the same height while loading, so that the page doesn't jump.
  box: {
    alignSelf: 'center',
    justifyContent: 'center',
    minHeight: 68,
    padding: DIMENSIONS.SPACING.sm,
    borderWidth: 1,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  check: { marginRight: 0 },
  text: { flex: 1 },
  arrow: { width: MIN_TOUCH_SIZE, height: MIN_TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
  explanation: { gap: DIMENSIONS.SPACING.s, paddingTop: DIMENSIONS.SPACING.s },
});
