/*
 * Loads one poll, lets the customer pick an option and then shows the vote shares in the same
 * place. `PollsScreen` reads the id from the route and `Question` does the rest: `useSurveyRecord`
 * supplies the poll, `choose` sends the vote, and the reply replaces the options with `Share`
 * rows. Setting `result` is what switches the page over, and it also brings up the button that
 * leads to the thank-you page.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { toast } from '../../../platform/toast';
import type { PollResult } from '../../../shared/support/surveys/surveyRecords';
import { fetchPoll, vote } from '../../../shared/support/surveys/surveyRequests';
import { Touchable } from '../../../ui/buttons/Touchable';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { SurveyPage } from './SurveyPage';
import { SurveysHeaderComponent } from './SurveysHeaderComponent';
import { LATER, useSurveyRecord } from './useSurveyRecord';

const pageName = 'PollsScreen';

/** Page with one poll question. The page shows the results of the poll after the customer has voted. */
export default function PollsScreen() {
  const uuid = useParams('PollsScreen')?.uuid;
  // The key ties the state to one poll: if the route's uuid changes, React mounts a new
  // `Question`, so the result of the former poll can't show up under the new one.
  return <Question key={uuid} uuid={uuid} />;
}

function Question({ uuid }: { uuid: string | undefined }) {
  const navigation = useNavigation();
  const poll = useSurveyRecord(uuid, fetchPoll, pageName);
  // `selections` and `shares` are matched by index. A share may be undefined, as for "Option a" in
  // the poll test; the row then shows the text without a band or percentage.
  const [result, setResult] = useState<PollResult>();
  const { isBusy, run } = useTask();
  useEffect(() => EventLogger.pageEvent({ pageName }), []);

  // While the task is busy, `SurveyPage` shows the loader instead of the options, so a second
  // option can't be pressed before the first vote is settled.
  const choose = (optionUUId: string) =>
    run(async () => {
      EventLogger.actionEvent({ pageName, action: 'pollSelected' });
      try {
        setResult(await vote(String(uuid), optionUUId));
      } catch (error) {
        // After an expired session the options stay on the page without a message, so the customer
        // can vote again.
        if (isSessionExpired(error)) return;
        // Only errors without an HTTP status are reported here. A 500, for example, leads to the
        // message alone.
        if (httpStatusOf(error) === undefined)
          sendErrorToFirebase(`Error in postSelectedPoll at PollsScreen, ${error}`);
        // The customer may have left during the request. Without this check, the message and the
        // step back would affect whichever page is in front by then.
        if (!navigation.isFocused()) return;
        toast.show(LATER, 'long');
        // Returned uncalled as the result of the task, which leaves the step back to `run`.
        return navigation.goBack;
      }
    });
  const finish = () => {
    EventLogger.actionEvent({ pageName, action: 'FeedbackCompleted' });
    navigation.replace('FeedbackSubmitted');
  };

  return (
    <SurveyPage title="Poll" isLoading={!poll || isBusy}>
      <SurveysHeaderComponent title={poll?.title ?? ''} />
      <View style={styles.options}>
        {result
          ? result.selections.map(({ displayText }, index) => (
              <Share key={`${index} ${displayText}`} text={displayText} share={result.shares[index]} />
            ))
          : poll?.selections.map(({ choiceSelectionUUId, displayText }) => (
              <Touchable
                key={choiceSelectionUUId}
                onPress={() => choose(choiceSelectionUUId)}
                style={styles.option}
              >
                <VynText textAlign="left" fontStyle="medium">
                  {displayText}
                </VynText>
              </Touchable>
            ))}
      </View>
      {result && (
        <VynButton
          text="Next"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={finish}
        />
      )}
    </SurveyPage>
  );
}

/** Shows one option of the poll and its percentage of the votes. */
const Share = ({ text, share }: { text: string; share: number | undefined }) => (
  <View style={[styles.option, styles.result]}>
    {share !== undefined && <View style={[styles.band, { width: `${share}%` }]} />}
    <VynText textAlign="left" fontStyle="medium" style={styles.text}>
      {text}
    </VynText>
    {share !== undefined && (
      <VynText size="xxs" fontStyle="bold" color="primary" style={styles.pill}>
        {`${share}%`}
      </VynText>
    )}
  </View>
);

/**
 * `band` lies behind the text because it is rendered first, and its width is the share itself: 62
 * fills 62% of the row. The `overflow` of `option` clips it to the rounded corners.
 */
const styles = StyleSheet.create({
  options: { gap: DIMENSIONS.SPACING.sm },
  option: {
    minHeight: 52,
    justifyContent: 'center',
    paddingHorizontal: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.s,
    borderWidth: 1.5,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    overflow: 'hidden',
  },
  result: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    gap: DIMENSIONS.SPACING.s,
  },
  band: { position: 'absolute', top: 0, bottom: 0, left: 0, backgroundColor: THEME.bg_blue_tint },
  text: { flex: 1 },
  pill: {
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_white,
    overflow: 'hidden',
  },
});
