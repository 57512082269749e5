/*
 * Presents the questions as pages of a horizontal list that the applicant swipes through.
 * `useKnowledgeQuestions` holds the questions and the chosen options, while this page tracks which
 * question is visible. The confirm button appears on the last page and submits through
 * `checkAndSubmit`, which can name a question to return to instead. Without questions, or after
 * "Quit", the pending question is dropped and the application status opens.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { dropQuestion } from '../../../shared/application/bureauQuestion';
import { ConfirmButton } from '../../../shared/application/kit/ConfirmButton';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { BasicFullScreenLoader } from '../../../ui/BasicFullScreenLoader';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { QuestionPage } from './QuestionPage';
import { useKnowledgeQuestions } from './useKnowledgeQuestions';

/** Shows the credit bureau's questions about the applicant's credit history, one question per page. */
export default function CibilKba() {
  const navigation = useNavigation();
  const { questions, isLoading, setSelectedQuestion, checkAndSubmit } = useKnowledgeQuestions();
  // Follows the scroll position, rounded to the nearest page. On a screen 360 wide, an offset of
  // 500 gives 1.39 and so index 1; from 540 on, the index is 2.
  const [currIndex, setCurrIndex] = useState(0);
  // Null while the loader replaces the list, hence the optional calls.
  const pages = useRef<ScrollView>(null);

  useFocusEffect(() => {
    analytics.event('Page_CIBILKBAQuestions');
    // Handles a page that gets focus without any questions, where there is nothing to answer. The
    // applicant is told and sent away.
    if (questions.length > 0) return;
    dropQuestion();
    toast.show('Something went wrong!', 'long');
    navigation.navigate('ApplicationStatus');
  });

  const quit = () => {
    analytics.event('Action_QuitKBA');
    dropQuestion();
    navigation.navigate('ApplicationStatus');
  };
  // `checkAndSubmit` returns the index of the page to show, or undefined if there is none to go
  // back to. The comparison with undefined matters because 0 is the first question. On a screen
  // 360 wide, index 2 scrolls to 720.
  const confirm = () => {
    const open = checkAndSubmit();
    if (open !== undefined) pages.current?.scrollTo({ x: open * SCREEN_WIDTH });
  };

  // Unmounts the list but not this component, so `currIndex` survives the request and `onLayout`
  // can restore the position.
  if (isLoading) return <BasicFullScreenLoader />;
  // The back handler returns true, which marks the press as handled, so the applicant leaves
  // through "Quit". With five questions the confirm button shows at index 4, and the swipe hint
  // before that.
  return (
    <Screen
      navigation={navigation}
      onBackPress={() => true}
      footer={
        currIndex === questions.length - 1 ? (
          <ConfirmButton isActive onPress={confirm} />
        ) : (
          <View style={styles.hint}>
            <Icon name="chevron-left" color={THEME.text_gray} />
            <VynText color={THEME.text_body_main}>swipe to change</VynText>
            <Icon name="chevron-right" color={THEME.text_gray} />
          </View>
        )
      }
    >
      <View style={styles.head}>
        <Touchable label="Quit" onPress={quit} style={styles.close}>
          <Icon name="close" />
        </Touchable>
        <AnnouncedText color={THEME.text_body_main}>
          {questions.length > 0 && `Question ${currIndex + 1} of ${questions.length}`}
        </AnnouncedText>
      </View>
      <ScrollView
        ref={pages}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        // Scrolls back to the question that was visible before the request, because a loader replaces this list during
        // the request.
        onLayout={() => pages.current?.scrollTo({ x: currIndex * SCREEN_WIDTH, animated: false })}
        onScroll={({ nativeEvent }) => setCurrIndex(Math.round(nativeEvent.contentOffset.x / SCREEN_WIDTH))}
      >
        {questions.map((question, index) => (
          <QuestionPage
            key={`Question-${question.questionKey}`}
            question={question}
            setSelected={(option) => setSelectedQuestion(index, option)}
          />
        ))}
      </ScrollView>
    </Screen>
  );
}

/**
 * `close` is positioned absolutely, so the button takes no space in the header and the question
 * counter stays centred.
 */
const styles = StyleSheet.create({
  head: { height: 56, alignItems: 'center', justifyContent: 'center' },
  close: {
    position: 'absolute',
    left: DIMENSIONS.SPACING.sm,
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.s,
    height: 40,
  },
});
