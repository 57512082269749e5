import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { type ScreenNavigation, useNavigation } from '../../../core/navigation/useNavigation';
import { GLOBAL_DATA, UNKNOWN_NUMBER } from '../../../core/session/GLOBAL_DATA';
import { chatBot } from '../../../platform/chatBot';
import { goHome } from '../../../shared/launch/router/goHome';
import { ChatBotState, setDefaultGlobal } from '../../../shared/support/ChatBotState';
import { ContactUsModal } from '../../../ui/errorPages/ContactUsModal';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { VynLoader } from '../../../ui/VynLoader';
import { usePageRoom } from '../../../ui/web/usePageRoom';
import { dynamicNavigation, navigateToScreen, navigationFunction } from './chatLinks';
import { botFor } from './HaptikConfig';
import { prepareChat } from './prepareChat';

/** Returns the topic of the chat. The page that opens the chat stores the topic in `ChatBotState`. */
const takeContext = () => ({
  ...ChatBotState,
  calledFrom: ChatBotState.calledFrom || 'default',
  ...(ChatBotState.calledFrom === 'forecloseEMI' && {
    emiRefNumber: GLOBAL_DATA.emiRefNumber,
    emiName: GLOBAL_DATA.emiName,
  }),
});

/**
 * Page with the support chat. If the customer can't use the chat, the page shows the support's phone number instead.
 */
export default function VynBot() {
  const navigation = useNavigation();
  const [about] = useState(takeContext);
  const { calledFrom } = about;
  const chat = useChat(calledFrom, navigation);
  const [isLeaving, setIsLeaving] = useState(false);
  // Resets the topic when the page closes, because the next chat may have another topic.
  useEffect(() => setDefaultGlobal, []);

  const closeModal = () => {
    setDefaultGlobal();
    setIsLeaving(true);
    if (calledFrom === 'MitcConsent') goHome(navigation, 'DashBoardHome');
    else navigation.leave();
    return true;
  };

  const { firstName, lastName, mobileNumber, userEmail, userSignedInEmail } = GLOBAL_DATA;
  const number = mobileNumber === UNKNOWN_NUMBER ? '' : mobileNumber;
  const Conversation = chatBot.View;
  const isUnserved = chat === 'contactUs' || (chat !== undefined && !Conversation);
  const marginBottom = usePageRoom();
  return (
    <Screen navigation={navigation} onBackPress={closeModal}>
      <CommonHeader text="Chat with us" onBackPress={closeModal} />
      <View style={{ flex: 1, marginBottom }}>
        {!chat && <VynLoader />}
        {chat && chat !== 'contactUs' && Conversation && (
          <Conversation
            bot={botFor(calledFrom)}
            customer={{ firstName, lastName, mobileNumber: number, email: userEmail || userSignedInEmail }}
            token={chat.jwtToken}
            restart={chat.botRestart}
            about={about}
            onRedirect={(path) => navigateToScreen(navigation, path)}
            onLink={({ url }) => navigationFunction(navigation, url)}
            onDynamicLink={({ url }) => void dynamicNavigation(navigation, url)}
            onClose={closeModal}
          />
        )}
      </View>
      <ContactUsModal
        isVisible={isUnserved && !isLeaving}
        onClose={closeModal}
        subject={`Unable to set app password-${firstName && number}`}
      />
    </Screen>
  );
}

/** Loads the data for the chat. Closes the page when the chat session reaches its maximum duration. */
function useChat(calledFrom: string, navigation: ScreenNavigation) {
  const [chat, setChat] = useState<Awaited<ReturnType<typeof prepareChat>>>();

  useEffect(() => {
    let isOpen = true;
    prepareChat(calledFrom).then(
      (answer) => isOpen && setChat(answer),
      // `prepareChat` rejects only if the session has expired. The app then asks the customer to log in again.
      () => {},
    );
    return () => {
      isOpen = false;
    };
  }, [calledFrom]);

  const lifetime = chat === 'contactUs' ? undefined : chat?.lifetime;
  useEffect(() => {
    if (!lifetime) return;
    const closeSession = () => {
      chatBot.endSession();
      navigation.leave();
    };
    const timer = setTimeout(closeSession, lifetime);
    return () => clearTimeout(timer);
  }, [lifetime, navigation]);

  return chat;
}
