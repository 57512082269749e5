import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { useGoOnAfter } from '../../../core/navigation/useGoOnAfter';
import { HeardText } from '../../../ui/HeardText';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { JourneyPage } from '../journey/JourneyPage';
import { useClient } from '../journey/useClient';
import { useExits } from '../journey/useExits';
import { useJourney } from '../journey/useJourney';
import { giveConsents } from './giveConsents';

/** Milliseconds in which the end of it can be read. */
const END = 1800;

/** What was accepted is recorded, account by account. */
export default function AccountAggregatorLinking() {
  const client = useClient();
  const { SUCCESS } = useExits();
  const [isFinished, setIsFinished] = useState(false);
  // Once for each page, and each press on "Accept" has one.
  useEffect(() => {
    const { accepted } = useJourney.getState();
    // A journey that was left has no say in the next one.
    const fail = () => useJourney.getState().client === client && useJourney.getState().fail();
    if (!accepted) {
      fail();
      return;
    }
    giveConsents(client, accepted)
      .finally(() => client.close())
      .then(
        (hasAny) => (hasAny ? setIsFinished(true) : fail()),
        (error) => !isSessionExpired(error) && fail(),
      );
  }, [client]);
  useGoOnAfter(END, SUCCESS, isFinished);

  const [title, text] = isFinished
    ? ['Process completed', 'Thank you for your patience.']
    : ['Processing your request', 'Please do not exist or press back.'];
  return (
    <JourneyPage>
      <View style={styles.page}>
        {isFinished ? <StatusMark isGood /> : <LoaderAnimation />}
        <HeardText size="r" fontStyle="semiBold">
          {title}
        </HeardText>
        <VynText color={THEME.text_body_main}>{text}</VynText>
      </View>
    </JourneyPage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.r },
});
