import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { settings } from '../../core/settings';
import type { ChatBot, ConversationProps } from '../../platform/chatBot';
import { thirdPartyConfig } from '../../platform/thirdPartyConfig';
import { Text } from '../../ui/Text';
import { type Choice, look } from '../partnerPage';
import { PartnerPage } from './PartnerPage';

const host = `https://${thirdPartyConfig.dynamicLinkHost}`;
const pages = ['prof', 'rp', 'cc', 'bill', 'repay', 'edb', 'mobileRecharge', 'myFamily', 'aroundYou'];
const addresses = [`${host}/refer`, `${host}/nowhere`, 'https://www.quorvel.example/help'];
const dynamicLinks = ['refer', 'nowhere'].map(
  (key) => `${host}/?link=${encodeURIComponent(`${host}/${key}`)}`,
);

const NO_RESPONSE = 'Something went wrong. Please check your internet and try again.';

const choicesOf = (names: readonly string[], send: (name: string) => void) =>
  names.map((name): Choice<() => void> => [decodeURIComponent(name), () => send(name)]);

/**
 * Simulates the support chat's SDK. Below the edge of the screen, the page shows the data that the app has passed to the
 * SDK, and a button for each event that the SDK can send.
 */
function Conversation({ customer, token, restart, about, bot, ...on }: ConversationProps) {
  const [reply, setReply] = useState<string>();
  const purchase = about.chatBotTransactionId;
  // Applicants have no last purchase. Customers without a card can still raise a dispute about a UPI payment.
  const hasPurchase = Boolean(purchase) || bot.businessId === Number(settings.chat.customerBot);
  const canDispute = token !== null && hasPurchase;
  const dispute = async () => {
    setReply('…');
    const query = purchase ? `?purchase=${encodeURIComponent(purchase)}` : '';
    const url = `${settings.baseUrl}/sandbox/disputes/${token}${query}`;
    const response = fetch(url, { method: 'POST' }).then((answer) => answer.json());
    const { text } = await response.catch(() => ({ text: NO_RESPONSE }));
    setReply(text);
  };
  const showsButton = canDispute && (!reply || reply === NO_RESPONSE);
  const given = Object.entries(about).filter(([, value]) => value !== null);
  const events = [
    ...choicesOf(pages, (key) => on.onRedirect(`app/${key}`)),
    ...choicesOf(addresses, (url) => on.onLink({ url })),
    ...choicesOf(dynamicLinks, (url) => on.onDynamicLink({ url })),
    ...choicesOf(['End chat'], on.onClose),
  ];
  return (
    <PartnerPage
      partner="Quorvel Support"
      choices={showsButton ? [['Raise a dispute', dispute], ...events] : events}
      blueButtons={showsButton ? 1 : 0}
      data={[
        `Bot ${bot.businessId}`,
        ...given.map(([name, value]) => `${name}: ${value}`),
        ...(restart ? ['A new conversation'] : []),
      ].join('\n')}
    >
      <Text style={styles.message}>
        {`Hello${token && customer.firstName ? ` ${customer.firstName}` : ''}, how can I help you?`}
      </Text>
      {token && about.botLaunchMessage && (
        <Text style={[styles.message, styles.own]}>{about.botLaunchMessage}</Text>
      )}
      {canDispute && (
        <>
          <Text style={styles.message}>
            {`Is something wrong with ${purchase ? 'this' : 'your last'} purchase? I can raise a dispute for you.`}
          </Text>
          {reply && <Text style={styles.message}>{reply}</Text>}
        </>
      )}
    </PartnerPage>
  );
}

export const simulatedChatBot: ChatBot = { View: Conversation, endSession: async () => {} };

// These styles don't follow the app's design, because they represent the support chat's SDK.
const styles = StyleSheet.create({
  message: {
    alignSelf: 'flex-start',
    maxWidth: '85%',
    marginTop: 12,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderRadius: 20,
    backgroundColor: '#F1F2F4',
    fontSize: 16,
    lineHeight: 24,
    color: look.ink,
  },
  own: { alignSelf: 'flex-end', backgroundColor: look.blue, color: '#FFFFFF' },
});
