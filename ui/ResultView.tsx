/*
 * Shows the outcome of a request as a full page, with the message in the middle and one button
 * below it. The component keeps no state and doesn't navigate: the parent chooses the mark through
 * `isGood` and decides in `onPress` what happens next.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from './buttons/VynButton';
import { StatusMark } from './icons/StatusMark';
import { DIMENSIONS, THEME } from './theme/THEME';
import { VynText } from './VynText';

interface ResultViewProps {
  isGood: boolean;
  title: string;
  /**
   * If this is left out, no element is rendered, so the `gap` of the column leaves no empty row.
   */
  text?: string;
  /** A small line, such as the number of the deposit. */
  note?: string;
  button: string;
  onPress: () => void;
}

/** What became of something that the customer has asked for, on a page of its own. */
export const ResultView = ({ isGood, title, text, note, button, onPress }: ResultViewProps) => (
  <View style={styles.page}>
    <View style={styles.middle}>
      <StatusMark isGood={isGood} />
      <VynText size="l" fontStyle="bold" accessibilityRole="header">
        {title}
      </VynText>
      {text && (
        <VynText color={THEME.text_body_main} style={styles.text}>
          {text}
        </VynText>
      )}
      {note && (
        <VynText size="xs" color={THEME.text_gray}>
          {note}
        </VynText>
      )}
    </View>
    <VynButton
      text={button}
      type={VynButtonTypes.ACTIVE}
      width={VynButtonWidthSize.LARGE}
      onPress={onPress}
    />
  </View>
);

/**
 * `middle` takes all the height that the button leaves, which keeps the button at the bottom of
 * the page.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', padding: DIMENSIONS.SPACING.l },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.r },
  text: { lineHeight: 22 },
});
