/*
 * Lets the customer write a reply to the selected ticket and send it. The ticket, the text, the
 * sending and the loading state come from `useReplyToTicketConversation`, so this page only
 * decides when sending is possible and leaves if there is no ticket.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { WordsField } from '../../../ui/forms/WordsField';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { useReplyToTicketConversation } from './useReplyToTicketConversation';

/**
 * The field stops accepting input at this number of characters.
 */
const LONGEST = 2000;

export default function ReplyToTicketConversation() {
  const navigation = useNavigation();
  const { item, text, write, onPressSend, loading } = useReplyToTicketConversation();
  // Text made only of spaces or line breaks counts as empty and keeps "Send" disabled. The text in
  // the field itself isn't trimmed here.
  const isEmpty = text.trim() === '';

  useEffect(() => {
    // Effects run after rendering, so the page is rendered once even without a ticket. That is why
    // the JSX below reads `item` with optional chaining.
    if (!item) navigation.goBack();
  }, [item, navigation]);

  return (
    <Screen
      navigation={navigation}
      footer={
        <VynButton
          text="Send"
          type={isEmpty ? VynButtonTypes.INACTIVE : VynButtonTypes.ACTIVE}
          disabled={isEmpty || loading}
          loading={loading}
          onPress={onPressSend}
        />
      }
    >
      <CommonHeader text="Your reply" onBackPress={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.page} keyboardShouldPersistTaps="handled">
        <VynText size="xxs" color="inactive" textAlign="left" numberOfLines={2}>
          {[`#${item?.id}`, item?.subject].filter(Boolean).join(' · ')}
        </VynText>
        <WordsField
          label="Your reply"
          placeholder="Type your message"
          value={text}
          onChangeText={write}
          maxLength={LONGEST}
          autoFocus
          editable={!loading}
          style={styles.input}
        />
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  input: { height: 180 },
});
