/*
 * Shows the welcome pages side by side in a horizontal pager, where the scroll position decides
 * which page plays its animation. `welcomePagesOf` picks the pages from the `type` parameter of
 * the route. Pages before the last offer Next, and the last one leads to `MobileNumber`.
 */
import { useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { analytics } from '../../../platform/analytics';
import { displayInfo } from '../../../platform/displayInfo';
import { forApplicants } from '../../../shared/fd/forApplicants';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Screen } from '../../../ui/Screen';
import { SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { SliderComp } from './SliderComp';
import { welcomePagesOf } from './welcomePages';

/** Introduces the secured card to people who have opened the app with a link and aren't logged in. */
function Welcome() {
  const navigation = useNavigation();
  // State keeps the pages of the first render, so a later change of the parameter doesn't swap
  // them while someone is reading.
  const [pages] = useState(welcomePagesOf(useParams('LiteWelcome')?.type));
  const [currentIndex, setCurrentIndex] = useState(0);
  const list = useRef<ScrollView>(null);

  useFocusEffect(() => analytics.event('Page_LiteOnboarding'));
  // Rounding switches the index halfway between two pages. With a width of 400, an offset of 180
  // gives 0.45 and stays on page 0, while 250 gives 0.625 and selects page 1. Repeating the same
  // index changes nothing, so frequent scroll events are cheap.
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setCurrentIndex(Math.round(nativeEvent.contentOffset.x / SCREEN_WIDTH));
  const getStarted = () => {
    analytics.event('Action_GetStartedLite');
    navigation.navigate('MobileNumber');
  };

  // Returning true from `onBackPress` disables the back button here. Next jumps without animation
  // if the device asks for reduced motion.
  return (
    <Screen navigation={navigation} onBackPress={() => true} hasSafeArea>
      <ScrollView
        ref={list}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        contentContainerStyle={styles.pages}
      >
        {pages.map((page, index) => (
          <SliderComp key={page.title} {...page} isPlaying={index === currentIndex}>
            {index < pages.length - 1 ? (
              <UnderlineButton
                text="Next"
                fontSize="m"
                onPress={() => list.current?.scrollToEnd({ animated: !displayInfo.reducesMotion() })}
              />
            ) : (
              <VynButton text="Get Started" width={VynButtonWidthSize.MEDIUM} onPress={getStarted} />
            )}
          </SliderComp>
        ))}
      </ScrollView>
    </Screen>
  );
}

const LiteWelcome = forApplicants(Welcome);
export default LiteWelcome;

const styles = StyleSheet.create({ pages: { flexGrow: 1 } });
