import { openLink } from '../../../core/links/openLink';
import { API_URLS } from '../../../core/requests/API_URLS';
import { analytics } from '../../../platform/analytics';
import { VynText } from '../../../ui/VynText';

/** Opens the terms of the deposit. `event`: what analytics hear of it. */
export const TermsLink = ({ event }: { event?: string }) => (
  <VynText
    size="xxs"
    underline
    color="primary"
    accessibilityRole="link"
    onPress={() => {
      if (event) analytics.event(event);
      openLink(API_URLS.liteFdTermsAndConditions);
    }}
  >
    Terms and Conditions
  </VynText>
);
