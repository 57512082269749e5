/*
 * Shows the body of one help answer: its text, a wrapping row of link buttons and a strip of
 * picture and video cards. Each part is left out if it is empty. A press on a button goes through
 * `follow`, which logs the press and then opens a web page, a named screen or the chat. A press on
 * a card goes through `show`, which puts the item into the `shown` state. That state alone decides
 * whether the full-screen `MediaModal` is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { openNamedScreen } from '../../../shared/links/openNamedScreen';
import { WEB_REDIRECTION_DATA } from '../../../shared/links/WEB_REDIRECTION_DATA';
import { hitSlopFor, Touchable } from '../../../ui/buttons/Touchable';
import { Strip } from '../../../ui/Strip';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { FaqLink, FaqMediaItem, FaqQuestion } from './faq';
import { MediaCard } from './MediaCard';
import { type Media, MediaModal } from './MediaModal';
import { openChatFromHelp } from './openChatFromHelp';
import { isVideo } from './videos';

const pageName = 'FaqAnswerScreen';
/**
 * Used both for the drawn height of a link button and for its `hitSlop`, so that the touch area
 * stays in step if the height changes.
 */
const HEIGHT = 40;

interface FaqAnswerProps {
  question: FaqQuestion;
  categoryId: string;
}

export function FaqAnswer({ question, categoryId }: FaqAnswerProps) {
  const { id: questionId, answer, links, media } = question;
  const navigation = useNavigation();
  // The item that `MediaModal` shows, or null while the modal is closed.
  const [shown, setShown] = useState<Media | null>(null);

  // Logs the press before leaving the page. The three checks below exclude each other, so at most
  // one target opens. A link with any other `redirectionType` is logged but opens nothing.
  const follow = (link: FaqLink) => {
    const { redirectionType, value, id: ctaId } = link;
    EventLogger.actionEvent({
      action: 'helpAnswerButtonClick',
      pageName,
      redirectionType,
      qId: questionId,
      categoryId,
      ctaId,
    });
    if (redirectionType === 'WEB') {
      // The URL travels in this shared object, not as a navigation parameter, so it has to be set
      // before `navigate` is called.
      WEB_REDIRECTION_DATA.url = value;
      navigation.navigate('ExternalLink');
    }
    if (redirectionType === 'SCREEN') openNamedScreen(navigation, value);
    if (redirectionType === 'BOT') openChatFromHelp(navigation, link, questionId, categoryId);
  };

  const show = (item: FaqMediaItem) => {
    // The kind of an item isn't part of `FaqMediaItem`; it is worked out from the URL. The strip
    // below uses the same check, so a card and the modal agree on the kind.
    const type = isVideo(item.url) ? 'video' : 'picture';
    const action = type === 'video' ? 'VideoPlay' : 'ImageClick';
    EventLogger.actionEvent({ action, pageName, categoryId, questionId });
    // Adds `type` to a copy, because `MediaModal` needs it to choose between a picture and the
    // video player.
    setShown({ ...item, type });
  };

  return (
    <View style={styles.answer}>
      {answer !== '' && (
        <VynText color={THEME.text_body_main} textAlign="left" style={styles.text}>
          {answer}
        </VynText>
      )}
      {links.length > 0 && (
        <View style={styles.links}>
          {links.map((link) => (
            <Touchable
              key={`${link.id} ${link.text}`}
              onPress={() => follow(link)}
              hitSlop={hitSlopFor(HEIGHT)}
              style={styles.link}
            >
              <VynText fontStyle="bold" color="primary" numberOfLines={1}>
                {link.text}
              </VynText>
            </Touchable>
          ))}
        </View>
      )}
      {media.length > 0 && (
        <View style={styles.media}>
          <Strip
            data={media}
            gap={16}
            contentStyle={styles.strip}
            renderItem={(item) => (
              <MediaCard
                {...item}
                type={isVideo(item.url) ? 'video' : 'picture'}
                width={DIMENSIONS.CONTAINER_WIDTH}
                height={220}
                onPress={() => show(item)}
              />
            )}
          />
        </View>
      )}
      <MediaModal media={shown} onClose={() => setShown(null)} />
    </View>
  );
}

/**
 * The strip has its own side padding because its container ignores the margins of the page. On a
 * screen 400 wide, the first card starts 30 from the left edge and the last one ends 40 before the
 * right edge.
 */
const styles = StyleSheet.create({
  answer: { gap: DIMENSIONS.SPACING.r },
  text: { lineHeight: 22 },
  links: { flexDirection: 'row', flexWrap: 'wrap', gap: DIMENSIONS.SPACING.s },
  link: {
    height: HEIGHT,
    maxWidth: '100%',
    justifyContent: 'center',
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_blue_tint,
  },
  // The row of videos and pictures is as wide as the screen, even if the text of the answer is narrower.
  media: { width: SCREEN_WIDTH, alignSelf: 'center' },
  strip: { paddingLeft: SCREEN_WIDTH * 0.075, paddingRight: SCREEN_WIDTH * 0.1 },
});
