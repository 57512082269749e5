/*
 * Draws one recharge plan as a card: a pressable row with the main facts and the price, and the
 * description below it. The toggle for a long description sits outside the pressable row, so
 * reading more doesn't select the plan. Whether the text is open is state of the card itself and
 * is lost when a list unmounts the card.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { shortenText } from '../../../shared/bills/shortenText';
import { hitSlopFor, Touchable } from '../../../ui/buttons/Touchable';
import { DashedLine } from '../../../ui/DashedLine';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Plan } from './useRechargePlansStore';

/**
 * Decides whether a card gets the toggle and is also passed to `shortenText`, so both work with
 * the same limit.
 */
const MAX_DESCRIPTION_LENGTH = 125;

/** Returns false for "NA", which the backend sends if a plan has no talk time. */
const isValidNumber = (text: string | undefined) => Boolean(text) && Number.isFinite(Number(text));

/**
 * The second fact depends on the talk time. "NA" becomes NaN, so the card shows DATA in its place,
 * while "0" is a finite number in a non-empty string and still shows as TALKTIME.
 */
export const PlanCard = memo(function PlanCard({
  plan,
  onPress,
}: {
  plan: Plan;
  onPress: (plan: Plan) => void;
}) {
  const { price, validity, talkTime, data, packageDescription = '' } = plan;
  // Spreading the string counts code points and not UTF-16 units, so a simple emoji counts as one.
  // With 125 characters the text shows in full, and with 126 it gets the toggle.
  const isLong = [...packageDescription.trim()].length > MAX_DESCRIPTION_LENGTH;
  // A short text must start open, because it has no toggle that could open it. The initial value
  // counts only when the card mounts.
  const [isOpen, setIsOpen] = useState(!isLong);
  return (
    <View style={styles.card}>
      <Touchable
        label={`₹ ${price}${validity ? `, ${validity}` : ''}`}
        onPress={() => onPress(plan)}
        style={styles.row}
      >
        <Fact title="VALIDITY" value={validity} />
        {isValidNumber(talkTime) ? (
          <Fact title="TALKTIME" value={talkTime} />
        ) : (
          <Fact title="DATA" value={data} />
        )}
        <VynText size="m" fontStyle="bold">{`₹ ${price}`}</VynText>
        <Icon name="chevron-right" size={20} color={THEME.text_gray} />
      </Touchable>
      {packageDescription !== '' && (
        <>
          <DashedLine />
          <VynText size="xxs" textAlign="left" color={THEME.text_slate_mink} style={styles.description}>
            {isOpen ? packageDescription : shortenText(packageDescription, MAX_DESCRIPTION_LENGTH, 95)}
          </VynText>
        </>
      )}
      {isLong && (
        <Touchable onPress={() => setIsOpen(!isOpen)} hitSlop={hitSlopFor(16)} style={styles.toggle}>
          <VynText size="xxs" fontStyle="bold" color="primary">
            {isOpen ? 'view less' : 'view more'}
          </VynText>
        </Touchable>
      )}
    </View>
  );
});

/**
 * The outer box stays even if `value` is undefined. It takes its share of the row, so the price
 * and the arrow keep their place on cards that lack a fact.
 */
const Fact = ({ title, value }: { title: string; value: string | undefined }) => (
  <View style={styles.fact}>
    {value && (
      <>
        <VynText size="xxxs" fontStyle="medium" textAlign="left" color={THEME.text_gray}>
          {title}
        </VynText>
        <VynText size="xs" fontStyle="bold" textAlign="left" numberOfLines={2}>
          {value}
        </VynText>
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  card: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.s,
    marginBottom: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s, minHeight: 44 },
  fact: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
  description: { lineHeight: 18 },
  toggle: { alignSelf: 'flex-start' },
});
