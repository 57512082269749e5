/*
 * Shows one benefit of a plan in full: logo, title, usage so far, texts and footer, with an info
 * button for the terms. Sections without text are left out, relying on the empty strings that the
 * conversion in `Plan.ts` puts in place of missing values. The card holds the open state of its
 * terms drawer, so cards in a carousel open theirs independently.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { hitSlopFor, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import { BenefitTnCModal } from './BenefitTnCModal';
import type { Benefit } from './Plan';

/**
 * Size of the info icon. The touch area is derived from the same number, so changing it here keeps
 * the two in step.
 */
const INFO = 24;

/**
 * Has no redeem button of its own. The page around the carousel offers one button for whichever
 * benefit is in view.
 */
export function PlanBenefitCard({ data }: { data: Benefit }) {
  const [showTnC, setShowTnC] = useState(false);
  const { logoURL, title, subtitle, body, footer, customerExhaustion, termsAndConditions } = data;
  // Comparing with `''` yields a boolean, and React renders nothing for `false`. The usage badge,
  // subtitle, body and footer can each be missing without leaving an empty box, though the `texts`
  // wrapper keeps its padding even when both of its texts are absent. The info button has a label
  // with the title, because an icon alone gives a screen reader nothing to announce.
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <VynStoreImage uri={logoURL} width={70} containerStyle={styles.logo} contentFit="contain" />
        <View style={styles.names}>
          <VynText size="m" fontStyle="bold" textAlign="left">
            {title}
          </VynText>
          {customerExhaustion !== '' && (
            <View style={styles.used}>
              <VynText size="xxs" fontStyle="bold" color={THEME.bg_orange}>
                {customerExhaustion}
              </VynText>
            </View>
          )}
        </View>
        <Touchable
          label={`Terms and conditions of ${title}`}
          hitSlop={hitSlopFor(INFO)}
          onPress={() => setShowTnC(true)}
        >
          <Icon name="info" size={INFO} />
        </Touchable>
      </View>
      <View style={styles.texts}>
        {subtitle !== '' && (
          <VynText size="m" fontStyle="bold" textAlign="left">
            {subtitle}
          </VynText>
        )}
        {body !== '' && (
          <VynText size="s" fontStyle="semiBold" textAlign="left">
            {body}
          </VynText>
        )}
      </View>
      {footer !== '' && (
        <View style={styles.footer}>
          <RoundIcon name="redeem" backgroundColor={THEME.bg_white} />
          <VynText textAlign="left" style={styles.footerText}>
            {footer}
          </VynText>
        </View>
      )}
      <BenefitTnCModal data={termsAndConditions} showTnC={showTnC} setShowTnC={setShowTnC} />
    </View>
  );
}

/**
 * `flex: 1` on `names` and `footerText` makes long texts wrap beside the logo or icon instead of
 * pushing their neighbours out of the row. `alignItems: 'flex-start'` keeps the usage badge as
 * narrow as its text.
 */
const styles = StyleSheet.create({
  card: { padding: '5%', borderRadius: 10, backgroundColor: THEME.vorEdovSnapCardBg },
  top: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
  logo: { width: 70, height: 70, borderRadius: 12 },
  names: { flex: 1, alignItems: 'flex-start', gap: DIMENSIONS.SPACING.s },
  used: {
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xxs,
    borderRadius: 5,
    borderBottomWidth: 2,
    borderBottomColor: THEME.bg_orange,
    backgroundColor: THEME.vorEdovSnapOrderBg,
    ...SHADOW.level_1,
  },
  texts: { gap: DIMENSIONS.SPACING.s, paddingVertical: 20 },
  footer: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm, paddingVertical: 10 },
  footerText: { flex: 1 },
});
