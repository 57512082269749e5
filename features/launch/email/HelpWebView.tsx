import { lazy, Suspense } from 'react';
import { View } from 'react-native';
import { API_URLS } from '../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { ModalLayer } from '../../../ui/sheets/ModalLayer';
import { SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import type { SheetProps } from './EmailSheet';

// Few ask for help; the others load no web view.
const HelpPage = lazy(async () => ({ default: (await import('./HelpPage')).HelpPage }));

/** Only a card holder's page is about the customer. */
function helpPageUrl(mobile: string): string {
  const { onBoardingAssistantEmail: address } = API_URLS;
  const { cardHolderToken } = GLOBAL_DATA;
  if (cardHolderToken === null) return address;
  const query = `customer_no=${encodeURIComponent(cardHolderToken)}`;
  const number = mobile && `&mobile_no=${encodeURIComponent(mobile)}`;
  return `${address}${address.includes('?') ? '&' : '?'}${query}${number}`;
}

/** The help for this step, a page of the company's web site over the whole screen. */
export function HelpWebView({ isVisible, close, mobile }: SheetProps & { mobile: string }) {
  return (
    <ModalLayer
      isVisible={isVisible}
      onClose={close}
      label="Onboarding Assistant"
      entrance="fromRight"
      duration={650}
      backdropColor={`${THEME.bg_black}CC`}
    >
      <View style={{ width: SCREEN_WIDTH, height: SCREEN_HEIGHT, backgroundColor: THEME.bg_white }}>
        <Suspense fallback={<VynLoader />}>
          <HelpPage url={helpPageUrl(mobile)} close={close} />
        </Suspense>
      </View>
    </ModalLayer>
  );
}
