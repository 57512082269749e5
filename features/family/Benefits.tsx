/*
 * Renders a column of panels, each with an icon, a headline and optional smaller lines.
 */
import { StyleSheet, View } from 'react-native';
import { RoundIcon } from '../../ui/icons/RoundIcon';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

interface BenefitsProps {
  /**
   * After the icon and the headline, an entry can have any number of extra lines, or none. An
   * entry with four strings gives a card with a headline and two small lines.
   */
  benefits: readonly (readonly [icon: string, text: string, ...subText: string[]])[];
}

/**
 * The texts themselves serve as React keys. Headlines must therefore differ within the list, and
 * extra lines within their card.
 */
export const Benefits = ({ benefits }: BenefitsProps) => (
  <View style={styles.list}>
    {benefits.map(([icon, text, ...subText]) => (
      <View key={text} style={styles.card}>
        <RoundIcon name={icon} size={48} />
        <View style={styles.texts}>
          <VynText size="xxxs" fontStyle="bold" color={THEME.waitlist_blue} textAlign="left">
            Benefits
          </VynText>
          <VynText fontStyle="bold" textAlign="left">
            {text}
          </VynText>
          {subText.map((line) => (
            <VynText key={line} size="xxs" color={THEME.text_body_main} textAlign="left">
              {line}
            </VynText>
          ))}
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: DIMENSIONS.SPACING.sm },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
});
