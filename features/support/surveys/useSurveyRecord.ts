/*
 * Loads a poll or survey when its page comes into focus and returns undefined until the record is
 * there. The poll and survey pages share this path and differ in the `request` that they pass in.
 */
import { useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { toast } from '../../../platform/toast';

export const LATER = 'Please try after some time';

/** Fetches the poll or survey with the given id. If it can't be loaded, shows a message and closes the page. */
export function useSurveyRecord<Data>(
  uuid: string | undefined,
  request: (uuid: string) => Promise<Data>,
  pageName: string,
): Data | undefined {
  const navigation = useNavigation();
  const [data, setData] = useState<Data>();

  useFocusEffect(() => {
    // A page that regains focus keeps the record it has. If the first attempt stored nothing, for
    // example after an expired session, the next focus tries again.
    if (data) return;
    let isInFront = true;
    const load = async () => {
      try {
        // Thrown inside the `try`, so a missing id is handled like a failed request.
        if (!uuid) throw new Error('The survey’s id is missing');
        const answer = await request(uuid);
        if (isInFront) setData(answer);
      } catch (error) {
        if (!isInFront || isSessionExpired(error)) return;
        const status = httpStatusOf(error);
        const place = `getPollsAndSurveys at ${pageName}`;
        sendErrorToFirebase(status ? `Response ${status} in ${place}` : `Error in ${place}, ${error}`);
        toast.show(LATER, 'long');
        navigation.goBack();
      }
    };
    load();
    return () => {
      // From here on, a late answer is dropped and a late failure neither shows a message nor goes
      // back, which could close another page.
      isInFront = false;
    };
  });

  return data;
}
