import { VynButton } from './buttons/VynButton';
import { StatusMark } from './icons/StatusMark';
import { MessagePage, type MessagePageProps } from './MessagePage';
import { THEME } from './theme/THEME';
import { VynText } from './VynText';

interface ResultPageProps extends Pick<MessagePageProps, 'title' | 'isLoading' | 'onBackPress'> {
  isGood: boolean;
  text?: string;
  /** Small text below `text`, such as the number of the fixed deposit. */
  note?: string;
  button: string;
  onPress: () => void;
}

/** Shows whether a request was successful: a check mark or a cross, with a title and a text. */
export const ResultPage = ({ isGood, text, note, button, onPress, ...page }: ResultPageProps) => (
  <MessagePage
    {...page}
    picture={<StatusMark isGood={isGood} />}
    paragraphs={text ? [text] : []}
    footer={<VynButton text={button} onPress={onPress} />}
  >
    {note && <VynText color={THEME.text_gray}>{note}</VynText>}
  </MessagePage>
);
