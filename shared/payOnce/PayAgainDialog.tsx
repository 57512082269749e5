import { StyleSheet, View } from 'react-native';
import { formatDate } from '../../core/helpers/dates';
import { tinted, VynButton } from '../../ui/buttons/VynButton';
import { StatusMark } from '../../ui/icons/StatusMark';
import { Dialog } from '../../ui/sheets/Dialog';
import { useLast } from '../../ui/sheets/useLast';
import { THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';
import type { PayAgainQuestion } from './mayPay';

const texts = {
  made: { title: 'You have paid this already', text: '', wait: 'Done' },
  open: {
    title: 'A payment may be under way',
    text: 'Your bank hasn’t confirmed it yet. If you pay again, you may pay twice.',
    wait: 'Wait for it',
  },
};

/** Comes before somebody pays for what is paid already, or may be. */
export function PayAgainDialog({ question }: { question: PayAgainQuestion | null }) {
  const shown = useLast(question);
  const { title, text, wait } = texts[shown?.isMade ? 'made' : 'open'];
  const close = () => question?.answer(false);
  return (
    <Dialog isVisible={question !== null} label={title} onClose={close}>
      <StatusMark isGood={null} size={64} />
      <VynText size="m" fontStyle="bold" accessibilityRole="header">
        {title}
      </VynText>
      <View>
        <VynText fontStyle="semiBold" numberOfLines={4} style={styles.text}>
          {shown?.name}
        </VynText>
        {shown?.since && (
          <VynText color={THEME.text_body_main} style={styles.text}>
            {formatDate(new Date(shown.since), 'Do MMMM, h:mm A')}
          </VynText>
        )}
      </View>
      {text && (
        <VynText color={THEME.text_body_main} style={styles.text}>
          {text}
        </VynText>
      )}
      <VynButton text={wait} onPress={close} />
      <VynButton text="Pay again" {...tinted} onPress={() => question?.answer(true)} />
    </Dialog>
  );
}

const styles = StyleSheet.create({ text: { lineHeight: 21 } });
