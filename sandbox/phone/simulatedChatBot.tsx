import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { settings } from '../../core/settings';
import type { ChatBot, ConversationProps } from '../../platform/chatBot';
import { thirdPartyConfig } from '../../platform/thirdPartyConfig';
import { Text } from '../../ui/Text';

const host = `https://${thirdPartyConfig.dynamicLinkHost}`;
const pages = ['prof', 'rp', 'cc', 'bill', 'repay', 'edb', 'mobileRecharge', 'myFamily', 'aroundYou'];
const addresses = [`${host}/refer`, `${host}/nowhere`, 'https://www.quorvel.example/help'];
const dynamicLinks = ['refer', 'nowhere'].map(
  (key) => `${host}/?link=${encodeURIComponent(`${host}/${key}`)}`,
);

/**
 * Simulates the support chat's SDK. Shows the data that the app has passed to the SDK, and a button for each event that
 * the SDK can send.
 */
function Conversation({ customer, token, restart, about, bot, ...on }: ConversationProps) {
  const [answer, setAnswer] = useState<string>();
  const purchase = about.chatBotTransactionId;
  const dispute = async () => {
    const query = purchase ? `?purchase=${encodeURIComponent(purchase)}` : '';
    const response = await fetch(`${settings.baseUrl}/sandbox/disputes/${token}${query}`, { method: 'POST' });
    setAnswer((await response.json()).text);
  };
  const told = Object.entries(about).filter(([, value]) => value !== null);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Text style={styles.message}>
        {token ? `Hello ${customer.firstName}, how can I help you?` : 'Hello, how can I help you?'}
      </Text>
      <Text style={styles.message}>
        {[`Bot ${bot.businessId}`, ...told.map(([name, value]) => `${name}: ${value}`)].join('\n')}
        {restart && '\nA new conversation'}
      </Text>
      {token && (
        <Choice text={`Raise a dispute for ${purchase ? 'this' : 'my last'} purchase`} onPress={dispute} />
      )}
      {answer && <Text style={styles.message}>{answer}</Text>}
      {pages.map((key) => (
        <Choice key={key} text={key} onPress={() => on.onRedirect(`app/${key}`)} />
      ))}
      {addresses.map((url) => (
        <Choice key={url} text={url} onPress={() => on.onLink({ url })} />
      ))}
      {dynamicLinks.map((url) => (
        <Choice key={url} text={decodeURIComponent(url)} onPress={() => on.onDynamicLink({ url })} />
      ))}
      <Choice text="End chat" onPress={on.onClose} />
    </ScrollView>
  );
}

const Choice = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={styles.choice}>
    <Text style={styles.choiceText}>{text}</Text>
  </Pressable>
);

export const simulatedChatBot: ChatBot = { View: Conversation, endSession: async () => {} };

// These styles don't follow the app's design, because they represent the support chat's SDK.
const styles = StyleSheet.create({
  page: { padding: 16, gap: 10, alignItems: 'flex-start', backgroundColor: '#F1F2F4' },
  message: {
    maxWidth: '85%',
    padding: 12,
    borderRadius: 16,
    backgroundColor: '#FFFFFF',
    fontSize: 14,
    lineHeight: 20,
    color: '#1B1D21',
  },
  choice: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: '#2A5BD7',
  },
  choiceText: { fontSize: 14, color: '#2A5BD7' },
});
