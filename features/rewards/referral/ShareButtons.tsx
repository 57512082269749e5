import { analytics } from '../../../platform/analytics';
import { ShareChannels } from '../../../shared/sharing/ShareChannels';
import { shareReferral } from '../../../shared/sharing/shareReferral';

interface ShareButtonsProps {
  /** What analytics call the presses on this page. */
  events?: { whatsapp: string; share: string };
  onShare?: () => void;
}

/** Sends the customer's invitation, by WhatsApp where that is on the phone. */
export const ShareButtons = ({ events, onShare }: ShareButtonsProps) => (
  <ShareChannels
    onShare={(channel) => {
      if (events) analytics.event(events[channel]);
      shareReferral(channel, null, null, false);
      onShare?.();
    }}
  />
);
