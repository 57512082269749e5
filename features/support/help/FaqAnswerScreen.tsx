/*
 * Page for a single help question, found by the category and question IDs in the navigation
 * parameters. `HelpPage` loads the help data and then calls the render function, which looks up
 * the question and passes it to `Answer`. `Answer` puts the title, the `FaqAnswer` body, a
 * thumb-up button and, if the question has one, a chat button below each other. If the lookup
 * fails, the customer is offered the chat instead.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { Touchable } from '../../../ui/buttons/Touchable';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { AskInChat } from './AskInChat';
import { FaqAnswer } from './FaqAnswer';
import { type FaqQuestion, findQuestion } from './faq';
import { HelpPage } from './HelpPage';
import { openChatFromHelp } from './openChatFromHelp';

const pageName = 'FaqAnswerScreen';

export default function FaqAnswerScreen() {
  // Without parameters both IDs are undefined; the empty object only keeps the destructuring from
  // throwing.
  const { categoryId, questionId } = useParams('FaqAnswerScreen') ?? {};
  // The title function also runs while the data is still loading, when `help` is undefined. It
  // then searches an empty list, and the header reads "Help" unless a category is found.
  return (
    <HelpPage
      title={(help) => findQuestion(help?.categories ?? [], categoryId, questionId).category?.name ?? 'Help'}
    >
      {({ categories }) => {
        const { category, question } = findQuestion(categories, categoryId, questionId);
        // The IDs come from outside this page, so they may not match the loaded questions, for
        // example if a question no longer exists.
        if (!category || !question) return <AskInChat title="We couldn’t find this help page" />;
        // The key makes React mount a new `Answer` for another question. Otherwise the pressed
        // thumb of the previous question would carry over.
        return <Answer key={question.id} question={question} categoryId={category.id} />;
      }}
    </HelpPage>
  );
}

function Answer({ question, categoryId }: { question: FaqQuestion; categoryId: string }) {
  const { id: questionId, title, chat_with_us } = question;
  const navigation = useNavigation();
  // Kept only in this component, so the thumb can be pressed again after the page has been closed
  // and reopened.
  const [isThumbUpPressed, setIsThumbUpPressed] = useState(false);
  // Only the first entry is used. `chat` is undefined if the list is empty, and the chat button is
  // then not rendered.
  const [chat] = chat_with_us;

  // Runs at most once per mounted answer, because the state set here disables the button. The same
  // state swaps the question for the thank-you text and inverts the colors of the thumb.
  const praise = () => {
    EventLogger.actionEvent({ action: 'Press_ThumbUp', pageName, questionId, categoryId });
    setIsThumbUpPressed(true);
    EventLogger.handleRating(false, pageName);
  };
  // Reads `chat.id` without a check, so it must only be called from the button that is rendered
  // when `chat` exists.
  const chatWithUs = () => {
    EventLogger.actionEvent({ action: 'helpAnswerButtonClick', pageName, ctaId: chat.id });
    openChatFromHelp(navigation, chat, questionId, categoryId);
  };

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <VynText size="r" fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.title}>
        {title}
      </VynText>
      <FaqAnswer question={question} categoryId={categoryId} />
      <View style={styles.end}>
        <VynText color={THEME.text_body_main} textAlign="left" style={styles.fill}>
          {isThumbUpPressed ? 'Thank you for your feedback!' : 'Did this help?'}
        </VynText>
        <Touchable
          label="Yes, this helped"
          state={{ selected: isThumbUpPressed }}
          disabled={isThumbUpPressed}
          onPress={praise}
          style={[styles.thumb, isThumbUpPressed && styles.pressed]}
        >
          <Icon name="thumb-up" size={22} color={isThumbUpPressed ? THEME.text_white : THEME.waitlist_blue} />
        </Touchable>
      </View>
      {chat && (
        <VynButton
          text="Chat with us"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={chatWithUs}
        />
      )}
    </ScrollView>
  );
}

/**
 * `fill` lets the feedback text take the free width, which pushes the thumb to the right edge. The
 * thumb is a circle because its radius of 24 is half of its size of 48.
 */
const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  title: { lineHeight: 26 },
  end: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: DIMENSIONS.SPACING.r,
    borderTopWidth: 1,
    borderTopColor: THEME.divider_grey,
  },
  fill: { flex: 1 },
  thumb: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_blue_tint,
  },
  pressed: { backgroundColor: THEME.waitlist_blue },
});
