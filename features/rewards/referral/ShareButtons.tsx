import { analytics } from '../../../platform/analytics';
import { ShareChannels } from '../../../shared/sharing/ShareChannels';
import { shareReferral } from '../../../shared/sharing/shareReferral';

interface ShareButtonsProps {
  /** What analytics call the presses on this page. */
  events?: { whatsapp: string; share: string };
  /** Called when the share sheet has closed. WhatsApp opens outside the app, so it doesn't call `onShare`. */
  onShare?: () => void;
}

/** Sends the customer's invitation, by WhatsApp where that is on the phone. */
export const ShareButtons = ({ events, onShare }: ShareButtonsProps) => (
  <ShareChannels
    onShare={async (channel) => {
      if (events) analytics.event(events[channel]);
      await shareReferral(channel, null, null, false);
      if (channel === 'share') onShare?.();
    }}
  />
);
