import { StyleSheet, View } from 'react-native';
import { VynButton } from '../../../../ui/buttons/VynButton';
import { palette } from '../../../../ui/theme/palette';
import { DIMENSIONS, SHADOW, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

interface Step {
  title: string;
  text: string;
  button: string;
  onPress: () => void;
}

/** What is left to do until the card is ready: one step over the whole width, or two side by side. */
export function SetupCard({ steps }: { steps: Step[] }) {
  const isAlone = steps.length === 1;
  return (
    <View style={styles.card}>
      {steps.map(({ title, text, button, onPress }, index) => (
        <View key={title} style={[styles.step, isAlone && styles.alone, index > 0 && styles.next]}>
          <View style={isAlone && styles.fill}>
            <VynText fontStyle="bold" textAlign="left">
              {title}
            </VynText>
            <VynText size="xxs" color={THEME.text_gray} textAlign="left" style={styles.text}>
              {text}
            </VynText>
          </View>
          {/* A button stands in the middle of its box, and this box is as wide as the button. */}
          <View>
            <VynButton
              text={button}
              width="auto"
              height={36}
              color={palette.blueTint}
              textColor={palette.blue}
              onPress={onPress}
            />
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    paddingVertical: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  step: {
    flex: 1,
    alignItems: 'flex-start',
    gap: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.r,
  },
  alone: { flexDirection: 'row', alignItems: 'center' },
  next: { borderLeftWidth: 1, borderLeftColor: THEME.divider_grey },
  fill: { flex: 1 },
  text: { lineHeight: 18 },
});
