import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../core/navigation/useNavigation';
import { StatusMark } from '../../ui/icons/StatusMark';
import { Message, type MessageProps } from '../../ui/Message';
import { ScreenWithHeader, type ScreenWithHeaderProps } from '../../ui/ScreenWithHeader';
import { DIMENSIONS, SCREEN_HEIGHT, THEME } from '../../ui/theme/THEME';

/** Size of the picture. Small phones show a smaller picture, because the footer would otherwise hide the text. */
const MARK_SIZE = SCREEN_HEIGHT < 600 ? 56 : 88;

interface StatusPageProps
  extends Omit<MessageProps, 'picture' | 'title'>,
    Pick<
      ScreenWithHeaderProps,
      'footer' | 'isLoading' | 'onBackPress' | 'showBack' | 'right' | 'rightLabel' | 'onRightPress'
    > {
  /** Title in the header. `title` is the larger title below the picture. */
  name: string;
  title: string;
  /** True after a success, false after a failure, null if the result isn't known yet. */
  isGood: boolean | null;
}

export function StatusPage({ name, title, isGood, subject, paragraphs, children, ...page }: StatusPageProps) {
  return (
    <ScreenWithHeader {...page} navigation={useNavigation()} title={name} screenBgColor={THEME.bg_white}>
      <ScrollView contentContainerStyle={styles.middle}>
        <Message
          picture={<StatusMark isGood={isGood} size={MARK_SIZE} />}
          title={title}
          subject={subject}
          paragraphs={paragraphs}
        >
          {children}
        </Message>
      </ScrollView>
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center', paddingVertical: DIMENSIONS.SPACING.l },
});
