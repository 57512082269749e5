import { useEffect, useState } from 'react';
import { keyValueStore } from '../../../platform/keyValueStore';

const START = 'rewardStartStatus';
const HOW_IT_WORKS = 'swipeHowItWorks';

/** What the customer has still to be shown. */
type Step = 'start' | 'howItWorks' | 'none';

async function stepOf(): Promise<Step> {
  if ((await keyValueStore.get(START)) !== 'started') return 'start';
  return (await keyValueStore.get(HOW_IT_WORKS)) === 'swiped' ? 'none' : 'howItWorks';
}

/** The introduction to the points, once on each phone. Nothing until the phone has said what was seen. */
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
    // Where the phone can't remember it, the introduction comes again.
    const [key, value] = isStart ? [START, 'started'] : [HOW_IT_WORKS, 'swiped'];
    keyValueStore.set(key, value).catch(() => {});
  }
  return { step, goOn };
}
