import { analytics } from '../../../platform/analytics';
import { ShareChannels } from '../../../shared/sharing/ShareChannels';
import { shareReferral } from '../../../shared/sharing/shareReferral';

interface ShareButtonsProps {
  /** Names of the analytics events that the two buttons log. */
  events?: { whatsapp: string; share: string };
  /** Called after the customer has closed the share sheet. Not called for the WhatsApp button. */
  onShare?: () => void;
}

/**
 * Buttons that send the customer's referral link to friends. The WhatsApp button is hidden if WhatsApp isn't installed.
 */
export const ShareButtons = ({ events, onShare }: ShareButtonsProps) => (
  <ShareChannels
    onShare={async (channel) => {
      if (events) analytics.event(events[channel]);
      await shareReferral(channel, null, null, false);
      if (channel === 'share') onShare?.();
    }}
  />
);
