/*
 * Builds the gallery section for whole pages and page layouts. Most pages are drawn inside a box
 * of fixed height, so that they fit between the other specimens. The error screen is opened
 * through real navigation instead, and the simulated phone is told to lose its network so that the
 * app itself can react. Named functions hold the specimens that need hooks, while the rest are
 * written in place.
 */
import { ScrollView, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { ScreenErrorView } from '../../../ui/errorPages/ScreenErrorView';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { MessagePage } from '../../../ui/MessagePage';
import { FullScreenLoader } from '../../../ui/offered/FullScreenLoader';
import { useCountdownTimer } from '../../../ui/offered/useCountdownTimer';
import { ResultPage } from '../../../ui/ResultPage';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { phone } from '../../phone/phone';
import { Row } from '../Row';
import type { Section } from '../Section';
import { LONG_TEXT } from './samples';

/**
 * Takes the simulated phone offline for ten seconds. The app should open its "no connection" page and close it again.
 */
function loseNetwork() {
  phone.send('network', 'offline');
  // The timer belongs to no component, so the network comes back even if the gallery has been
  // closed or another page covers it in the meantime.
  setTimeout(() => phone.send('network', 'online'), 10_000);
}

function WholePages() {
  // Read during render because the press handler can't call a hook itself. Only the first button
  // navigates; the second acts on the simulated phone.
  const navigation = useNavigation();
  return (
    <Row>
      <UnderlineButton
        text="ErrorScreen"
        onPress={() => navigation.navigate('ErrorScreen', { errorCode: 'OP-4031' })}
      />
      <UnderlineButton text="No network for ten seconds" onPress={loseNetwork} />
    </Row>
  );
}

function Footed() {
  // The box of 420 is meant to be shorter than the text, which is 18 sentences long (three copies
  // of the six in LONG_TEXT), so that the content scrolls while the footer stays in view.
  const navigation = useNavigation();
  return (
    <View style={{ height: 420 }}>
      <ScreenWithHeader
        navigation={navigation}
        title="Pay your bill"
        footer={<VynButton text="Pay ₹ 12,500.50" />}
      >
        <ScrollView contentContainerStyle={{ padding: 24 }}>
          <VynText textAlign="left" style={{ lineHeight: 23 }}>
            {LONG_TEXT.repeat(3)}
          </VynText>
        </ScrollView>
      </ScreenWithHeader>
    </View>
  );
}

/**
 * Shows the full screen loader for three seconds only, because the back button doesn't work while the loader is
 * visible.
 */
function Waiting() {
  // Starting at 0 means that the button is shown first. Pressing it calls reset(3), which makes
  // the time positive and replaces the button with the loader; once the time is back at 0, the
  // button returns and can be used again.
  const { time, reset } = useCountdownTimer(0);
  // The button isn't on the page while the time is above 0, so the countdown can't be started
  // again before it ends.
  return time > 0 ? (
    <View style={{ height: 260 }}>
      <FullScreenLoader showText />
    </View>
  ) : (
    <UnderlineButton text="Show for three seconds" onPress={() => reset(3)} />
  );
}

/**
 * WholePages, Waiting and Footed are passed as components, not called here, because their hooks
 * may only run while React renders them. The buttons of the other pages do nothing or have no
 * handler, so these specimens show looks, not behaviour.
 */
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
    ['ScreenWithHeader, with a footer', Footed],
    [
      'MessagePage',
      () => (
        <View style={{ height: 560 }}>
          <MessagePage
            picture={<RoundIcon name="schedule" size={112} />}
            title="Your card is being made"
            paragraphs={['It takes two days. The courier will then call you.', LONG_TEXT]}
            footer={
              <>
                <VynButton text="See the card" />
                <VynButton text="Not now" {...tinted} />
              </>
            }
          />
        </View>
      ),
    ],
    [
      'ResultPage',
      () => (
        <View style={{ height: 480 }}>
          <ResultPage
            isGood
            title="Your FD is open"
            text="You’ll see it in your FDs from tomorrow."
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
            errorDescription="We couldn’t load your statements."
            retryBtnText="Try again"
            onRetryPress={() => {}}
            handleErrorBackPress={() => {}}
          />
        </View>
      ),
    ],
  ],
};
