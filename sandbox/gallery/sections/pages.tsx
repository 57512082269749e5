import { View } from 'react-native';
import { ScreenErrorView } from '../../../ui/ScreenErrorView';
import { THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import type { Section } from '../Section';

export const pages: Section = {
  title: 'Pages',
  specimens: [
    [
      'VynLoader',
      () => (
        <View style={{ height: 160, backgroundColor: THEME.bg_white }}>
          <VynLoader />
        </View>
      ),
    ],
    [
      'ScreenErrorView',
      () => (
        <View style={{ height: 640 }}>
          <ScreenErrorView
            errorTitle="Oh no!"
            errorDescription="Your statements could not be loaded."
            retryBtnText="Try again"
            onRetryPress={() => {}}
            handleErrorBackPress={() => {}}
          />
        </View>
      ),
    ],
  ],
};
