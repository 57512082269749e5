import { useEffect, useState } from 'react';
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

/** Request that the chat's button sends: GET loads the chat's question about a purchase, and POST raises a dispute. */
interface ChatRequest {
  method: 'GET' | 'POST';
  /** Id of the purchase or UPI payment. Undefined to load the question about the latest purchase. */
  purchase?: string;
}

/**
 * Simulates the support chat's SDK. Below the edge of the screen, the page shows the data that the app has passed to the
 * SDK, and a button for each event that the SDK can send.
 */
function Conversation({ customer, token, restart, about, bot, ...on }: ConversationProps) {
  const [messages, setMessages] = useState<string[]>([]);
  const [button, setButton] = useState<ChatRequest>();

  const send = async (request: ChatRequest) => {
    // Customers who have pressed the button must see that they'll get a reply.
    if (button) setMessages([...messages, '…']);
    setButton(undefined);
    const { method, purchase } = request;
    const query = purchase ? `?purchase=${encodeURIComponent(purchase)}` : '';
    const url = `${settings.baseUrl}/sandbox/disputes/${token}${query}`;
    const response = fetch(url, { method }).then((answer) => answer.json());
    const reply = await response.catch(() => undefined);
    const { text, disputable } = reply ?? { text: NO_RESPONSE };
    setMessages(text ? [...messages, text] : messages);
    // After a failure, the button sends the request again.
    if (!reply) setButton(request);
    else if (disputable) setButton({ method: 'POST', purchase: disputable });
  };
  useEffect(() => {
    const { chatBotTransactionId: id } = about;
    // Guests have no purchases.
    if (token) send({ method: 'GET', purchase: id ? String(id) : undefined });
  }, []);

  const given = Object.entries(about).filter(([, value]) => value !== null);
  const events = [
    ...choicesOf(pages, (key) => on.onRedirect(`app/${key}`)),
    ...choicesOf(addresses, (url) => on.onLink({ url })),
    ...choicesOf(dynamicLinks, (url) => on.onDynamicLink({ url })),
    ...choicesOf(['End chat'], on.onClose),
  ];
  const label = button?.method === 'GET' ? 'Try again' : 'Raise a dispute';
  return (
    <PartnerPage
      partner="Quorvel Support"
      choices={button ? [[label, () => send(button)], ...events] : events}
      blueButtons={button ? 1 : 0}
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
      {messages.map((message, index) => (
        <Text key={index} style={styles.message}>
          {message}
        </Text>
      ))}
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
