/*
 * Provides the box with common reasons for declined transactions and the "Read more" link. The
 * link is exported separately, because the page shows it alone below a list of transactions and as
 * the last bullet of the box if there are none. Neither component opens the article itself: the
 * press goes to the callback of the parent.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { hitSlopFor, Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * Each text is also the React key of its bullet, so the texts must differ from each other.
 */
const reasons = [
  'If you enter incorrect card details like CVV, expiry date or PIN.',
  'To protect your account from suspicious activities.',
  'If the merchant you are transacting with does not comply with security guidelines.',
];

/** Link to an article about declined transactions. */
export const ReadMore = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} hitSlop={hitSlopFor(20)} style={styles.readMore}>
    <VynText size="xxs" textAlign="left" style={styles.line}>
      <VynText size="xxs" fontStyle="bold" color="primary">
        Read more
      </VynText>
      {' about why your transactions may get declined.'}
    </VynText>
  </Touchable>
);

export const ReasonsBox = ({ onReadMore }: { onReadMore: () => void }) => (
  <View style={styles.box}>
    <VynText fontStyle="bold" textAlign="left">
      Common reasons why your transaction may get declined
    </VynText>
    {reasons.map((reason) => (
      <Reason key={reason}>
        <VynText size="xxs" textAlign="left" style={[styles.line, styles.text]}>
          {reason}
        </VynText>
      </Reason>
    ))}
    <Reason>
      <ReadMore onPress={onReadMore} />
    </Reason>
  </View>
);

/**
 * Takes children instead of a text, so that the link can have the same bullet as the plain
 * reasons.
 */
const Reason = ({ children }: { children: ReactNode }) => (
  <View style={styles.reason}>
    <View style={styles.dot} />
    {children}
  </View>
);

/**
 * The dot is aligned with the first line of text: its top margin of 7 plus half its height of 5
 * puts its centre at 9.5, which is half the line height of 19. Change these numbers together.
 */
const styles = StyleSheet.create({
  box: {
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
  },
  reason: { flexDirection: 'row', gap: DIMENSIONS.SPACING.s },
  dot: { width: 5, height: 5, marginTop: 7, borderRadius: 3, backgroundColor: THEME.text_black },
  line: { lineHeight: 19 },
  text: { flex: 1 },
  readMore: { flexShrink: 1 },
});
