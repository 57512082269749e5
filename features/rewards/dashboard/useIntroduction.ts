import { useEffect, useState } from 'react';
import { keyValueStore } from '../../../platform/keyValueStore';

const START = 'rewardStartStatus';
const HOW_IT_WORKS = 'swipeHowItWorks';

/** Next part of the introduction to show. */
type Step = 'start' | 'howItWorks' | 'none';

async function stepOf(): Promise<Step> {
  if ((await keyValueStore.get(START)) !== 'started') return 'start';
  return (await keyValueStore.get(HOW_IT_WORKS)) === 'swiped' ? 'none' : 'howItWorks';
}

/**
 * Controls the introduction to reward points, which each phone shows once. `step` is undefined until the storage is
 * read.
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
    // If the storage fails, the introduction is shown again next time.
    const [key, value] = isStart ? [START, 'started'] : [HOW_IT_WORKS, 'swiped'];
    keyValueStore.set(key, value).catch(() => {});
  }
  return { step, goOn };
}
