import { useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { ListError } from '../../../ui/placeholders/ListError';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS, SCREEN_HEIGHT } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { ReplyBox } from './ReplyBox';
import { ThumbsUpDownButton } from './ThumbsUpDownButton';
import { TicketCard } from './TicketCard';
import type { ConversationEntry } from './ticketRequests';
import { useTicketDetails } from './useTicketDetails';

/** Page with the messages between the customer and the support about one ticket. */
export default function TicketDetails() {
  const navigation = useNavigation();
  const type = useParams('TicketDetails')?.type;
  const { item, tickedetailsdata, hasFailed, load, isClosed, showThumbs, thumbSeleected, onPressThumbIcon } =
    useTicketDetails();
  const flatListRef = useRef<FlatList<ConversationEntry>>(null);

  const handleBack = () => {
    navigation.navigate('OpenClosedTicket');
    return true;
  };
  const reply = () => {
    EventLogger.actionEvent({ action: 'Reply_To_Conversation_Clicked', pageName: 'Ticket_Details' });
    navigation.navigate('ReplyToTicketConversation', { param: thumbSeleected });
  };
  const newestFirst = tickedetailsdata && [...tickedetailsdata].reverse();
  /** Scrolls to the newest message and its reply button after the customer has pressed thumbs up or down. */
  const showNewest = () => {
    if (thumbSeleected) flatListRef.current?.scrollToOffset({ offset: 0 });
  };

  return (
    <ScreenWithHeader
      navigation={navigation}
      onBackPress={handleBack}
      title="Conversation History"
      titleFontSize="m"
    >
      {item ? (
        <View style={styles.page}>
          <TicketCard ticket={item} />
          <SectionTitle title="Conversation History" />
          <QueryContent
            what="the conversation"
            hasFailed={hasFailed}
            onRetry={load}
            placeholder={<VynLoader height={80} />}
          >
            {newestFirst?.length === 0 && (
              <ListError header="No messages yet" description="We’ll reply here as soon as we can." />
            )}
            {newestFirst && newestFirst.length > 0 && (
              <FlatList
                ref={flatListRef}
                // An inverted list opens at the newest message.
                inverted
                data={newestFirst}
                // Messages have no id, so their position is the `key` prop. The position is counted from the oldest
                // message, because new messages don't change that position.
                keyExtractor={(_, index) => String(newestFirst.length - index)}
                renderItem={({ item: element, index }) => (
                  <ReplyBox
                    element={element}
                    isZeroIndex={index === newestFirst.length - 1}
                    showBtn={type !== 'close' && index === 0}
                    disableBtn={isClosed}
                    onPress={reply}
                  />
                )}
                onContentSizeChange={showNewest}
                showsVerticalScrollIndicator={false}
                contentContainerStyle={styles.list}
              />
            )}
          </QueryContent>
          {showThumbs && <ThumbsUpDownButton selected={thumbSeleected} onPress={onPressThumbIcon} />}
        </View>
      ) : (
        <ListError
          header="Please choose a support ticket"
          description="You’ll see our replies to your request here."
        />
      )}
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, gap: DIMENSIONS.SPACING.r, paddingTop: DIMENSIONS.SPACING.r },
  // An inverted list is rendered upside down, so `flex-end` moves the messages to the top if there are only a few.
  list: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    gap: 12,
    paddingTop: SCREEN_HEIGHT * 0.1,
    paddingBottom: DIMENSIONS.SPACING.xs,
  },
});
