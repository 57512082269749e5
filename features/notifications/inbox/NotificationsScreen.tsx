/*
 * Shows the customer's inbox as a list that can be pulled down to load it again. `useInbox`
 * supplies the messages, the failure flag and the `load` function, which serves both the retry
 * button and the pull. Presses on a message's buttons go from the card through `press` to
 * `handleCTAClick`, which logs them and navigates. The back button doesn't simply pop the page,
 * because the inbox can be opened without a page behind it.
 */
import { useCallback } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { isRouteName } from '../../../core/navigation/navigate';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { goHome, hasHome } from '../../../shared/launch/router/goHome';
import { openNamedScreen } from '../../../shared/links/openNamedScreen';
import { PullToRefresh } from '../../../ui/PullToRefresh';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { EmptyInbox } from './EmptyInbox';
import { handleCTAClick } from './handleCTAClick';
import type { InboxNotification } from './InboxNotification';
import { NotificationTab } from './NotificationTab';
import { useInbox } from './useInbox';

export default function NotificationsScreen() {
  const navigation = useNavigation();
  const returnScreen = useParams('NotificationsScreen')?.returnScreen;
  const { data, hasFailed, load } = useInbox();
  // Keeps its identity between renders, so that the memoized cards don't render again when only
  // the state of this page changes.
  const press = useCallback(
    (item: InboxNotification, ctaType: 'primary' | 'secondary') => handleCTAClick(navigation, item, ctaType),
    [navigation],
  );

  // The parameter comes from outside and can hold anything. A missing name, a number such as 7 or
  // an unknown page leads home, and so does a valid name while there is no home page yet.
  const goBack = () => {
    // `returnScreen` is the page that the back button opens. A push notification can contain its name.
    if (isRouteName(returnScreen) && hasHome()) openNamedScreen(navigation, returnScreen);
    else goHome(navigation);
    // In React Native, a back handler that returns true stops the default back action, which would
    // otherwise follow this navigation.
    return true;
  };

  return (
    <ScreenWithHeader
      navigation={navigation}
      title="Notifications"
      // The page has the background colour of read messages, so that only unread messages stand out.
      screenBgColor={THEME.bg_update}
      onBackPress={goBack}
    >
      <QueryContent
        isWholePage
        what="your notifications"
        hasFailed={hasFailed}
        onRetry={load}
        placeholder={<VynLoader />}
      >
        {data && (
          <FlatList
            data={data}
            // The index can be the `key` prop, because messages have no id and each request replaces the whole list.
            keyExtractor={(_, position) => String(position)}
            renderItem={({ item }) => <NotificationTab item={item} onPress={press} />}
            ItemSeparatorComponent={Gap}
            ListEmptyComponent={EmptyInbox}
            contentContainerStyle={styles.list}
            refreshControl={<PullToRefresh onRefresh={load} />}
          />
        )}
      </QueryContent>
    </ScreenWithHeader>
  );
}

const Gap = () => <View style={styles.gap} />;

/**
 * `flexGrow` stretches the content to the height of the list. Without it, the empty inbox would
 * have no spare height to be centred in.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1 },
  gap: { height: DIMENSIONS.SPACING.xs, backgroundColor: THEME.bg_white },
});
