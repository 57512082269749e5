import { MIN_TOUCH_SIZE } from '../../../ui/buttons/Touchable';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { MessagePage, type MessagePageProps } from '../../../ui/MessagePage';
import { palette } from '../../../ui/theme/palette';
import { RippleButton } from '../RippleButton';

interface LockPageProps extends Pick<MessagePageProps, 'title' | 'paragraphs' | 'children'> {
  /**
   * Called when the back arrow is pressed. If undefined, there is no back arrow, and the customer can't leave the page.
   */
  onBack?: () => void;
}

/** Page with a lock symbol, which tells customers why the bank doesn't let them continue. */
export const LockPage = ({ onBack, ...message }: LockPageProps) => (
  <MessagePage
    {...message}
    picture={<RoundIcon name="lock" size={112} color={palette.red} backgroundColor={palette.redTint} />}
    back={
      onBack && <RippleButton size={MIN_TOUCH_SIZE / 2} color={palette.ink} navigation={{ goBack: onBack }} />
    }
    onBackPress={() => {
      onBack?.();
      return true;
    }}
  />
);
