/*
 * Draws a panel with benefits of the card, each with a floating icon, a title and a line of text.
 * It takes no props and keeps no state; the content comes from `rows` alone.
 */
import { StyleSheet, View } from 'react-native';
import { Floating } from '../../../shared/decision/Floating';
import type { IconName } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, PANEL_STYLE, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * The title is the React key of its row, so titles must differ. More rows have to fit the panel's
 * `maxHeight` of 320, of which the icons now take 3 × 56 = 168.
 */
const rows: readonly { icon: IconName; title: string; text: string }[] = [
  { icon: 'redeem', title: 'Zero Fees', text: 'No joining or annual fees on Card' },
  { icon: 'tune', title: 'Card Controls', text: 'Control card digitally from the App' },
  { icon: 'receipt', title: 'EMI Options', text: 'Convert purchases into EMI ' },
];

/** Lists what the customer can do with the card in the app. */
export const ControlsComp = () => (
  <View style={styles.panel}>
    {rows.map(({ icon, title, text }) => (
      <View key={title} style={styles.row}>
        <Floating>
          <RoundIcon name={icon} size={56} />
        </Floating>
        <View style={styles.texts}>
          <VynText size="m" fontStyle="bold" textAlign="left">
            {title}
          </VynText>
          <VynText size="xs" textAlign="left" color={THEME.text_body_main}>
            {text}
          </VynText>
        </View>
      </View>
    ))}
  </View>
);

/**
 * `flexGrow` lets the panel fill a tall parent up to `maxHeight`, and the automatic vertical
 * margins then share the remaining space, which centres it. `PANEL_STYLE` is spread first, so the
 * entries after it win.
 */
const styles = StyleSheet.create({
  panel: {
    ...PANEL_STYLE,
    width: SCREEN_WIDTH * 0.8,
    flexGrow: 1,
    maxHeight: 320,
    alignSelf: 'center',
    justifyContent: 'space-evenly',
    marginVertical: 'auto',
    paddingHorizontal: DIMENSIONS.SPACING.l,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
});
