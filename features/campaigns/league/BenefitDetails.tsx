/*
 * Works as a stopover: on focus, it fetches the open surveys and then replaces itself with the
 * survey page. Until then it shows only a loading state, or an error whose retry button runs the
 * same steps again.
 */
import { useState } from 'react';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { fetchOpenItems } from '../../../shared/support/surveys/surveyRequests';
import { Screen } from '../../../ui/Screen';

/**
 * Redirects the winner of a league to the survey about the prize, or to the thank-you page if the survey is already
 * answered.
 */
export default function BenefitDetails() {
  const navigation = useNavigation();
  const { run } = useTask();
  const [hasFailed, setHasFailed] = useState(false);

  const goOn = () => {
    setHasFailed(false);
    run(async () => {
      try {
        // Only the first survey counts. An empty list leaves `survey` undefined, which selects
        // `isSurveyFilled`.
        const [survey] = await fetchOpenItems('ADHOC_CAMPAIGN_1');
        const params = survey ? { uuid: survey.pollsSurveysUUId } : { isSurveyFilled: true };
        // Hands the navigation to `run` instead of navigating here. `replace` removes this page
        // from the history, so going back doesn't trigger the redirect again.
        return () => navigation.replace('SurveysScreen', params);
      } catch (error) {
        setHasFailed(true);
        sendErrorToFirebase(`Error in fetchBenefitDetails, ${error}`);
      }
    });
  };
  useFocusEffect(goOn);
  return (
    <Screen
      navigation={navigation}
      isLoading={!hasFailed}
      isError={hasFailed}
      errorConfig={{ onRetryPress: goOn }}
    />
  );
}
