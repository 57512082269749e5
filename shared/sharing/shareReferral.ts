import { isSessionExpired } from '../../core/errors/isSessionExpired';
import { EventLogger } from '../../core/logging/EventLogger';
import { logAppsFlyerEvent } from '../../core/logging/logAppsFlyerEvent';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { attribution } from '../../platform/attribution';
import { os } from '../../platform/os';
import { shareSheet, shareTargets } from '../../platform/shareSheet';
import { thirdPartyConfig } from '../../platform/thirdPartyConfig';
import { toast } from '../../platform/toast';
import { Referral } from '../rewards/referral/Referral';
import { referralProgramme } from '../rewards/referral/referralProgramme';
import { shareWithImage } from './shareWithImage';

/**
 * Shares a message with the customer's referral link.
 *
 * - `channel`: on iPhones, "whatsapp" opens WhatsApp directly. Otherwise the customer chooses an app.
 * - `message`: if null, the text of the referral programme is shared.
 * - `isPlain`: if true, the message contains `link` instead of the referral link.
 */
export async function shareReferral(
  channel: string,
  message: string | null,
  link: string | null,
  isPlain: boolean,
  imageUrl?: string,
): Promise<void> {
  try {
    const sharedLink = isPlain ? link : await makeInvitation();
    await commonShareLogic(channel, message, sharedLink, imageUrl);
  } catch (error) {
    if (isSessionExpired(error)) return;
    sendErrorToFirebase(`Error in create Appsflyer Dynamic link in ReferralPrograms ${error}`);
    toast.show('Please try after some time', 'long');
  }
}

/** Creates the customer's referral link. The customer gets a reward if a friend installs the app with this link. */
async function makeInvitation(): Promise<string> {
  const programme = await Referral.getReferralData();
  const { referralCode } = programme;
  if (!referralCode) throw new Error('The customer’s referral code is missing');

  const pageName = 'ReferralHelper';
  EventLogger.actionEvent({ pageName, action: 'ReferralInitiation', Referral_Data: programme });
  logAppsFlyerEvent('REFERAL_SHARE_BUTTON');
  const refLink = await attribution.inviteLink({
    templateId: thirdPartyConfig.inviteTemplateId,
    channel: 'sms',
    campaign: 'qvReferral',
    customerID: GLOBAL_DATA.customerNo[0] ?? undefined,
    userParams: {
      deep_link_value: referralCode,
      deep_link_sub1: 'SCREEN',
      af_dp: 'quorvel://mainactivity',
    },
  });
  EventLogger.actionEvent({ pageName, action: 'ReferralLinkAfterResponse', refLink });
  return refLink;
}

async function commonShareLogic(
  channel: string,
  message: string | null,
  link: string | null,
  imageUrl = thirdPartyConfig.referralPictureUrl,
): Promise<void> {
  const content = {
    title: 'Share via',
    message: message ?? referralProgramme.getData()?.referralShareText ?? '',
    ...(link ? { url: link } : {}),
  };
  // Leaves out the image, because the URL that opens WhatsApp can only contain text.
  if (channel === 'whatsapp' && os.name === 'ios')
    await shareSheet.openIn(shareTargets.WHATSAPP, content).catch(() => {});
  else await shareWithImage({ ...content, imageUrl });
}
