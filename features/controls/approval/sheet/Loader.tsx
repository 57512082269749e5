import { useSwipeToPay } from '../../../../shared/controls/approval/store/useSwipeToPay';
import { THEME } from '../../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../../ui/VynLoader';
import { VynText } from '../../../../ui/VynText';
import { StepFrame } from './StepFrame';

export function Loader() {
  const title = useSwipeToPay((state) => state.data.LOADER.title);
  return (
    <StepFrame heading="Swipe To Pay">
      <LoaderAnimation width={96} height={96} />
      <VynText color={THEME.text_body_main} accessibilityLiveRegion="polite">
        {title ?? 'Please wait'}
      </VynText>
    </StepFrame>
  );
}
