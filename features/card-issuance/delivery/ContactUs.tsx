/*
 * Draws the support button for the delivery pages. `isMain` changes only its look, from tinted to
 * active, for a page on which contacting support is the main action; a press does the same in both
 * cases.
 */
import { useNavigation } from '../../../core/navigation/useNavigation';
import { callBot } from '../../../shared/support/callBot';
import { tinted, VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';

/** Button that opens the support chat about the delivery of the card. */
export function ContactUs({ isMain = false }: { isMain?: boolean }) {
  const navigation = useNavigation();
  return (
    <VynButton
      text="Contact Us"
      {...(isMain ? { type: VynButtonTypes.ACTIVE } : tinted)}
      width={VynButtonWidthSize.LARGE}
      onPress={() => callBot(navigation, { calledFrom: 'newTrackCard', questionId: 9, categoryId: 4 })}
    />
  );
}
