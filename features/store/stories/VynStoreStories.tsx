import { useRef, useState } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useReturnToScreen } from '../../../core/navigation/useReturnToScreen';
import { useTask } from '../../../core/navigation/useTask';
import { Product } from '../../../shared/store/Product';
import { storeError } from '../../../shared/store/storeError';
import { VynStoreEvent } from '../../../shared/store/VynStoreEvent';
import { Redirect } from '../../../ui/Redirect';
import { Screen } from '../../../ui/Screen';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { findTarget } from './findTarget';
import { StoryPlayer } from './StoryPlayer';
import { storyPages } from './storyPages';
import { isStorySeen, setIsSeen } from './storySeen';

type StoryType = keyof typeof storyPages;
const titles: Readonly<Record<StoryType, string>> = { VOUCHER: 'Gift Cards', HOME_SERVICES: 'Home Services' };
const isStory = (type: string): type is StoryType => Object.hasOwn(storyPages, type);

/**
 * Introduces a kind of product when the customer opens it for the first time. Later visits open the product directly.
 */
export default function VynStoreStories() {
  const { storyType = Product.productTypes.VOUCHERS, ...subject } = useParams('VynStoreStories') ?? {};
  if (!isStory(storyType)) return <Redirect backTo="Store" />;
  return <Story key={`${storyType} ${subject.itemNo}`} {...subject} storyType={storyType} />;
}

interface StoryProps {
  storyType: StoryType;
  itemNo?: string;
  returnScreen?: string;
  ignoreSeen?: boolean;
  ignoreHistory?: boolean;
}

function Story({ storyType, ignoreSeen = false, ...subject }: StoryProps) {
  const navigation = useNavigation();
  const goBack = useReturnToScreen(subject.returnScreen, 'Rewards');
  const [stage, setStage] = useState<'opening' | 'playing' | 'leadingOn' | 'failed'>('opening');
  const { isBusy, run } = useTask();
  const target = useRef<ReturnType<typeof findTarget>>(undefined);

  /** Finds the page that opens after the introduction. A failed request isn't stored, so the next call tries again. */
  const askForTarget = () => {
    target.current ??= findTarget({ ...subject, storyType }).catch((error) => {
      target.current = undefined;
      throw error;
    });
    return target.current;
  };

  const leadOn = () =>
    run(async () => {
      try {
        const lead = await askForTarget();
        return () => lead(navigation);
      } catch {
        setStage('failed');
      }
    });

  const leadStraightOn = () => {
    setStage('leadingOn');
    void leadOn();
  };

  useFocusEffect(() => {
    let isInFront = true;
    VynStoreEvent.logScreen({ pageName: 'VynStoreStories', storyType });
    isStorySeen(storyType).then((isSeen) => {
      if (!isInFront || stage === 'playing') return;
      if (isSeen && !ignoreSeen) return leadStraightOn();
      setStage('playing');
      // Finds the next page in advance, so that the customer doesn't have to wait at the end of the introduction.
      askForTarget().catch(() => {});
      void setIsSeen(storyType);
    });
    return () => {
      isInFront = false;
    };
  });

  // The customer has already seen the introduction, so the page only shows a loader until the next page is known.
  if (stage === 'leadingOn')
    return (
      <ScreenWithHeader navigation={navigation} title={titles[storyType]} onBackPress={goBack} isLoading />
    );
  return (
    <Screen
      navigation={navigation}
      onBackPress={goBack}
      isLoading={stage === 'opening'}
      isError={stage === 'failed'}
      errorConfig={storeError(leadStraightOn)}
    >
      <StoryPlayer pages={storyPages[storyType]} onEnd={leadOn} isBusy={isBusy} />
    </Screen>
  );
}
