import { useCallback } from 'react';
import { FlatList, RefreshControl, StyleSheet, View } from 'react-native';
import { isRouteName } from '../../../core/navigation/navigate';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { openNamedScreen } from '../../../shared/links/openNamedScreen';
import { BackArrow } from '../../../ui/headers/BackArrow';
import { Reading } from '../../../ui/placeholders/Reading';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { EmptyInbox } from './EmptyInbox';
import { handleCTAClick } from './handleCTAClick';
import type { InboxNotification } from './InboxNotification';
import { NotificationTab } from './NotificationTab';
import { useInbox } from './useInbox';

/** What the company has written to the customer. */
export default function NotificationsScreen() {
  const navigation = useNavigation();
  const returnScreen = useParams('NotificationsScreen')?.returnScreen;
  const { data, refreshing, hasFailed, load, refresh } = useInbox();
  const press = useCallback(
    (item: InboxNotification, ctaType: 'primary' | 'secondary') => handleCTAClick(navigation, item, ctaType),
    [navigation],
  );

  const goBack = () => {
    // A push may have named it.
    openNamedScreen(navigation, isRouteName(returnScreen) ? returnScreen : 'HomeScreen');
    return true;
  };

  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      // As the messages that were read: the list goes on to the end of the page.
      screenBgColor={THEME.bg_update}
      onBackPress={goBack}
    >
      <View style={styles.header}>
        <VynText size="r" fontStyle="bold" color="white" accessibilityRole="header">
          Notifications
        </VynText>
        <BackArrow onPress={goBack} icon="arrow-back" color={THEME.text_white} style={styles.back} />
      </View>
      <Reading what="your notifications" hasFailed={hasFailed} onRetry={load} placeholder={<VynLoader />}>
        {data && (
          <FlatList
            data={data}
            // Messages have no id, and a load replaces them all.
            keyExtractor={(_, position) => String(position)}
            renderItem={({ item }) => <NotificationTab item={item} onPress={press} />}
            ItemSeparatorComponent={Gap}
            ListEmptyComponent={EmptyInbox}
            contentContainerStyle={styles.list}
            refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
          />
        )}
      </Reading>
    </Screen>
  );
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  header: {
    width: SCREEN_WIDTH,
    height: 70,
    justifyContent: 'center',
    backgroundColor: THEME.tabs_top_primary,
  },
  back: { position: 'absolute', left: 24 },
  list: { flexGrow: 1 },
  gap: { height: DIMENSIONS.SPACING.xs, backgroundColor: THEME.bg_white },
});
