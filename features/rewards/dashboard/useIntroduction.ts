import { useEffect, useState } from 'react';
import { keyValueStore } from '../../../platform/keyValueStore';

const START = 'rewardStartStatus';
const HOW_IT_WORKS = 'swipeHowItWorks';

/** Part of the introduction that the customer sees next. "none" if the customer has seen all parts. */
type Step = 'start' | 'howItWorks' | 'none';

async function stepOf(): Promise<Step> {
  if ((await keyValueStore.get(START)) !== 'started') return 'start';
  return (await keyValueStore.get(HOW_IT_WORKS)) === 'swiped' ? 'none' : 'howItWorks';
}

/**
 * Controls the introduction to reward points, which is shown once on each phone. `step` is undefined until the phone's
 * storage has been read.
 */
export function useIntroduction(): { step?: Step; goOn: () => void } {
  const [step, setStep] = useState<Step>();
  useEffect(() => {
    let isShown = true;
    stepOf()
      .catch((): Step => 'start')
      .then((found) => isShown && setStep(found));
    return () => {
      isShown = false;
    };
  }, []);

  function goOn() {
    const isStart = step === 'start';
    setStep(isStart ? 'howItWorks' : 'none');
    // Ignores errors, because the customer would only see the introduction again on the next visit.
    const [key, value] = isStart ? [START, 'started'] : [HOW_IT_WORKS, 'swiped'];
    keyValueStore.set(key, value).catch(() => {});
  }
  return { step, goOn };
}
