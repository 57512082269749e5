import { tinted, VynButton } from '../../ui/buttons/VynButton';
import { StatusMark } from '../../ui/icons/StatusMark';
import { Dialog } from '../../ui/sheets/Dialog';
import { THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';
import type { PayAgainQuestion } from './usePayOnce';

const title = 'A payment may be under way';

/** Comes before somebody pays for the same thing while nobody knows what became of the first payment. */
export function PayAgainDialog({ question }: { question: PayAgainQuestion | null }) {
  const wait = () => question?.answer(false);
  return (
    <Dialog isVisible={question !== null} label={title} onClose={wait}>
      <StatusMark isGood={null} size={64} />
      <VynText size="m" fontStyle="bold" accessibilityRole="header">
        {title}
      </VynText>
      <VynText color={THEME.text_body_main} style={{ lineHeight: 21 }}>
        Your bank hasn’t confirmed your last payment yet. If you pay again, you may pay twice.
      </VynText>
      <VynButton text="Wait for it" onPress={wait} />
      <VynButton text="Pay again" {...tinted} onPress={() => question?.answer(true)} />
    </Dialog>
  );
}
