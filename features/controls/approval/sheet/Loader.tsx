/*
 * Shows the waiting animation with a title from the store, which is announced to screen readers.
 */
import { useSwipeToPay } from '../../../../shared/controls/approval/store/useSwipeToPay';
import { AnnouncedText } from '../../../../ui/AnnouncedText';
import { THEME } from '../../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../../ui/VynLoader';
import { StepFrame } from './StepFrame';

export function Loader() {
  // "Please wait" stands in for a missing title only; an empty string would show as blank.
  const title = useSwipeToPay((state) => state.data.LOADER.title);
  return (
    <StepFrame heading="Swipe To Pay">
      <LoaderAnimation width={96} height={96} />
      <AnnouncedText color={THEME.text_body_main}>{title ?? 'Please wait'}</AnnouncedText>
    </StepFrame>
  );
}
