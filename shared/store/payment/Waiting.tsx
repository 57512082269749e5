import { StyleSheet, View } from 'react-native';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';

interface WaitingProps {
  text: string;
  /**
   * True if a screen reader announces the text. Pass false if the page announces the text itself, because the loader
   * may disappear before a screen reader reads it.
   */
  isHeard?: boolean;
}

export const Waiting = ({ text, isHeard = true }: WaitingProps) => {
  const Text = isHeard ? AnnouncedText : VynText;
  return (
    <View style={styles.waiting}>
      <LoaderAnimation width={SCREEN_WIDTH / 2} height={SCREEN_WIDTH / 2} />
      <Text size="m" fontStyle="bold">
        {text}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  waiting: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: '5%',
    padding: THEME.SPACING.l,
  },
});
