import { analytics } from '../../../platform/analytics';
import { ShareChannels } from '../../../shared/sharing/ShareChannels';
import { shareReferral } from '../../../shared/sharing/shareReferral';

interface ShareButtonsProps {
  /** Analytics event names for the two buttons. */
  events?: { whatsapp: string; share: string };
  /** Called when the share sheet has closed. WhatsApp opens outside the app, so it doesn't call `onShare`. */
  onShare?: () => void;
}

/** Buttons to share the customer's referral link. The WhatsApp button is shown only if WhatsApp is installed. */
export const ShareButtons = ({ events, onShare }: ShareButtonsProps) => (
  <ShareChannels
    onShare={async (channel) => {
      if (events) analytics.event(events[channel]);
      await shareReferral(channel, null, null, false);
      if (channel === 'share') onShare?.();
    }}
  />
);
