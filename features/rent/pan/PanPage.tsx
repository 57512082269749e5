import { Message, type MessageProps } from '../../../ui/Message';
import type { ScreenProps } from '../../../ui/Screen';
import { THEME } from '../../../ui/theme/THEME';
import { RentPage } from '../RentPage';

interface PanPageProps extends MessageProps, Pick<ScreenProps, 'footer'> {
  /** Called when the customer presses the back button. By default, the rent dashboard opens. */
  onBack?: () => void;
}

export const PanPage = ({ footer, onBack, ...message }: PanPageProps) => (
  <RentPage
    title="Landlord’s PAN"
    screenBgColor={THEME.bg_white}
    backTo={onBack ?? 'RentDashboard'}
    isCentred
    footer={footer}
  >
    <Message {...message} />
  </RentPage>
);
