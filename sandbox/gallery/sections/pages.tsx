import { View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { ScreenErrorView } from '../../../ui/errorPages/ScreenErrorView';
import { FullScreenLoader } from '../../../ui/FullScreenLoader';
import { ResultView } from '../../../ui/ResultView';
import { THEME } from '../../../ui/theme/THEME';
import { useCountdownTimer } from '../../../ui/useCountdownTimer';
import { VynLoader } from '../../../ui/VynLoader';
import { Row } from '../Row';
import type { Section } from '../Section';
import { LONG_TEXT } from './samples';

function WholePages() {
  const navigation = useNavigation();
  return (
    <Row>
      <UnderlineButton
        text="ErrorScreen"
        color="primary"
        onPress={() => navigation.navigate('ErrorScreen', { errorCode: 'OP-4031' })}
      />
      <UnderlineButton text="NoNetwork" color="primary" onPress={() => navigation.navigate('NoNetwork')} />
    </Row>
  );
}

/** For a moment only: it keeps the back key. */
function Waiting() {
  const { time, reset } = useCountdownTimer(0);
  return time > 0 ? (
    <View style={{ height: 260 }}>
      <FullScreenLoader showText />
    </View>
  ) : (
    <UnderlineButton text="Show for three seconds" color="primary" onPress={() => reset(3)} />
  );
}

export const pages: Section = {
  title: 'Pages',
  specimens: [
    ['Whole pages', WholePages],
    ['FullScreenLoader', Waiting],
    [
      'VynLoader',
      () => (
        <View style={{ height: 160, backgroundColor: THEME.bg_white }}>
          <VynLoader />
        </View>
      ),
    ],
    [
      'ResultView',
      () => (
        <View style={{ height: 480, backgroundColor: THEME.bg_white }}>
          <ResultView
            isGood
            title="Your deposit is made"
            text={LONG_TEXT}
            note="FD 4031"
            button="Continue"
            onPress={() => {}}
          />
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
