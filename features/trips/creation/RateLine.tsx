/*
 * Renders a strip with one line about an exchange rate. The strip shows a skeleton until the
 * conversion arrives, then the text, and disappears if there is an error. The time in the text is
 * the moment when the strip was first rendered, not a time that comes with the rate.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate } from '../../../core/helpers/dates';
import { Icon } from '../../../ui/icons/Icon';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { RUPEE } from '../currencies/countries';
import { useConversion } from '../currencies/useConversion';
import { worthText } from '../currencies/worthText';

/**
 * Shows the current exchange rate between the rupee and another currency. Renders nothing if the exchange rate can't be
 * loaded.
 */
export function RateLine({ currencyCode }: { currencyCode: string }) {
  const { conversion, error } = useConversion({ amount: '1', from: RUPEE.code, to: currencyCode });
  // The initialiser runs once per mount, so the time stays the same when the component renders
  // again, for example when the rate arrives.
  const [now] = useState(() => new Date());
  // The day half is formatted separately so that `toLowerCase` changes "AM" to "am" but leaves the
  // capital letter of the month alone.
  const at = `${formatDate(now, 'DD MMMM hh:mm')} ${formatDate(now, 'A').toLowerCase()}`;
  // Has to stay below the hooks, because React needs the same hooks in each render.
  if (error) return null;
  return (
    <View style={styles.strip}>
      <Icon name="info" size={16} color={THEME.text_blue} />
      {conversion ? (
        <VynText size="xxs" textAlign="left" style={styles.text}>
          {`${currencyCode} 1 = ${worthText(conversion.rate)} ${RUPEE.code} as on ${at}`}
        </VynText>
      ) : (
        <Skeleton style={styles.text} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.sm,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_blue_tint,
  },
  text: { flex: 1, lineHeight: 17 },
});
