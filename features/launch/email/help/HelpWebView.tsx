import { lazy, Suspense } from 'react';
import { View } from 'react-native';
import { ModalLayer } from '../../../../ui/sheets/ModalLayer';
import { SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../../ui/theme/THEME';
import { VynLoader } from '../../../../ui/VynLoader';
import type { SheetProps } from '../EmailSheet';
import { helpPageUrl } from './helpPageUrl';

// Few ask for help; the others load no web view.
const HelpPage = lazy(async () => ({ default: (await import('./HelpPage')).HelpPage }));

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
