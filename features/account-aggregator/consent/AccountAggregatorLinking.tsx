/*
 * Gives the consents that the customer has accepted as soon as the page opens, then either shows a
 * success message and leaves, or fails the flow. The accounts come from `useConsentFlow`, where
 * the consent page has stored them. The client's connection is closed after the attempt, whatever
 * its result.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { useFocusedTimeout } from '../../../core/navigation/useFocusedTimeout';
import { useKeepAwake } from '../../../core/navigation/useKeepAwake';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { ConsentFlowPage } from '../journey/ConsentFlowPage';
import { useClient } from '../journey/useClient';
import { useConsentFlow } from '../journey/useConsentFlow';
import { useExits } from '../journey/useExits';
import { giveConsents } from './giveConsents';

const SUCCESS_MESSAGE_MS = 1800;

/** Sends the customer's consent for each selected account, and shows the progress. */
export default function AccountAggregatorLinking() {
  const client = useClient();
  const { SUCCESS } = useExits();
  useKeepAwake();
  const [isFinished, setIsFinished] = useState(false);
  // Runs only once, when the page opens, because `client` doesn't change afterwards. The consents must not be sent
  // twice.
  useEffect(() => {
    // Read with `getState` rather than through the hook, so that a later change of the flow state
    // can't run the effect again.
    const { accepted } = useConsentFlow.getState();
    // `fail` does nothing if the customer has already started another attempt to share bank accounts.
    const fail = () => useConsentFlow.getState().client === client && useConsentFlow.getState().fail();
    if (!accepted) {
      fail();
      return;
    }
    // `finally` passes the result or the error on after the close. One successful consent is
    // enough for success: with three accounts and two refusals, `hasAny` is still true. An expired
    // session doesn't call `fail`.
    giveConsents(client, accepted)
      .finally(() => client.close())
      .then(
        (hasAny) => (hasAny ? setIsFinished(true) : fail()),
        (error) => !isSessionExpired(error) && fail(),
      );
  }, [client]);
  // `isFinished` switches the timeout on, so the success message is shown for 1.8 seconds before
  // `SUCCESS` runs.
  useFocusedTimeout(SUCCESS_MESSAGE_MS, SUCCESS, isFinished);

  const [title, text] = isFinished
    ? ['Process completed', 'Thank you for your patience.']
    : ['Processing your request', 'Please do not exit or press back.'];
  return (
    <ConsentFlowPage>
      <View style={styles.page}>
        {isFinished ? <StatusMark isGood /> : <LoaderAnimation width={88} height={88} />}
        <AnnouncedText size="r" fontStyle="semiBold">
          {title}
        </AnnouncedText>
        <VynText color={THEME.text_body_main}>{text}</VynText>
      </View>
    </ConsentFlowPage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.r },
});
