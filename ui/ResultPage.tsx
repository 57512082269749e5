import { VynButton } from './buttons/VynButton';
import { StatusMark } from './icons/StatusMark';
import { MessagePage, type MessagePageProps } from './MessagePage';
import { THEME } from './theme/THEME';
import { VynText } from './VynText';

interface ResultPageProps extends Pick<MessagePageProps, 'title' | 'isLoading' | 'onBackPress'> {
  isGood: boolean;
  text?: string;
  /** Small line below the text, such as the number of the fixed deposit. */
  note?: string;
  button: string;
  onPress: () => void;
}

/** Shows if a request of the customer was successful. */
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
