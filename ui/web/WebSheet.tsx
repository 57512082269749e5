import { lazy, Suspense } from 'react';
import { View } from 'react-native';
import { ModalLayer } from '../sheets/ModalLayer';
import { SCREEN_WIDTH, THEME } from '../theme/THEME';
import { VynLoader } from '../VynLoader';
import type { WebSheetPageProps } from './WebSheetPage';

// Loads the code of the web view only when a sheet opens, because few customers open one.
const WebSheetPage = lazy(async () => ({ default: (await import('./WebSheetPage')).WebSheetPage }));

/** Shows a page of Quorvel's website over the whole screen. */
export function WebSheet({ isVisible, ...page }: WebSheetPageProps & { isVisible: boolean }) {
  return (
    <ModalLayer
      fills
      isVisible={isVisible}
      onClose={page.close}
      label={page.title}
      entrance="fromRight"
      duration={650}
      backdropColor={`${THEME.bg_black}CC`}
    >
      <View style={{ width: SCREEN_WIDTH, flex: 1, backgroundColor: THEME.bg_white }}>
        <Suspense fallback={<VynLoader />}>
          <WebSheetPage {...page} />
        </Suspense>
      </View>
    </ModalLayer>
  );
}
