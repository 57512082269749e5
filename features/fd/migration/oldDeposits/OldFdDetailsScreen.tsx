/*
 * Shows what `useFdDetails` has read about the FDs of an earlier card. The hook's `read` value
 * picks the content: a loading state, a message that there is no old card, an error with a retry
 * button, or the refund details. The details consist of a summary box and then one box per FD. The
 * help button below them doesn't depend on the outcome, and the footer button goes back.
 */
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { UnderlineButton } from '../../../../ui/buttons/UnderlineButton';
import { VynButton } from '../../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../../ui/icons/RoundIcon';
import { ListError } from '../../../../ui/placeholders/ListError';
import { ScreenWithHeader } from '../../../../ui/ScreenWithHeader';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { PageColumn } from '../../PageColumn';
import { FdBox } from './FdBox';
import { useFdDetails } from './useFdDetails';

/**
 * Shared by the page event and the button event, so that both are logged under the same page name.
 */
const pageName = 'OldFdDetailsScreen';

/** Shows the refund for the closed FDs of the customer's previous card. */
export default function OldFdDetailsScreen() {
  const navigation = useNavigation();
  // `load` is also the handler of the retry button. It first resets `read` to undefined, which
  // turns `isLoading` on again and removes the error message.
  const { read, load } = useFdDetails();
  useFocusEffect(() => EventLogger.pageEvent({ pageName }));

  const gotIt = () => {
    EventLogger.actionEvent({ action: 'PressGotIt', pageName });
    navigation.goBack();
  };
  // The other outcomes are strings or undefined, so the `typeof` test leaves just the `DatatoMap`.
  // A new outcome that is an object would pass this test too and would need its own check.
  const details = typeof read === 'object' ? read : undefined;
  // While the refund is in progress, `uiData` is empty, so the summary is shown without any FD
  // boxes below it.
  return (
    <ScreenWithHeader
      navigation={navigation}
      title="Old FD details"
      isLoading={!read}
      footer={<VynButton text="Got It" onPress={gotIt} />}
    >
      <PageColumn isCentred>
        {read === 'noOldCard' && (
          <ListError
            header="You have no FDs linked to an old card"
            description="This page only shows the FDs of a card you had before."
          />
        )}
        {read === 'unread' && (
          <ListError
            hasFailed
            header="We couldn’t load the FDs linked to your old card"
            description="Your money is safe. Please check again later."
          >
            <VynButton text="Retry" onPress={load} />
          </ListError>
        )}
        {details && (
          <>
            <View style={styles.head}>
              <RoundIcon name="account-balance" size={56} />
              <VynText size="m" fontStyle="bold" accessibilityRole="header">
                Refund Details
              </VynText>
              <VynText size="xs" color="#6B6B6B" style={styles.text}>
                {'Your refund will reflect in the\n source account in 4-5 working\n days'}
              </VynText>
              <FdBox data={details.summryData} boxStyle={styles.summary} />
            </View>
            {details.uiData.map((rows, index) => (
              <FdBox key={`deposit ${index + 1}`} data={rows} />
            ))}
          </>
        )}
        <UnderlineButton text="Need Help?" onPress={() => navigation.navigate('CustomerSupport')} />
      </PageColumn>
    </ScreenWithHeader>
  );
}

/**
 * `head` draws the border around the icon, the texts and the summary. `summary` therefore removes
 * the border that `FdBox` draws by default, which would otherwise appear as a second frame inside
 * the first.
 */
const styles = StyleSheet.create({
  head: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingTop: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderColor: '#0093F7',
    borderRadius: 15,
    backgroundColor: THEME.bg_white,
  },
  text: { lineHeight: 20 },
  summary: { borderWidth: 0 },
});
