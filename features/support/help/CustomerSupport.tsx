/*
 * Shows the start of the help section: a search, the help topics, and the ways to reach support.
 * The topics come from the shared `helpCentre` store and the selected language from
 * `HelpCentreState`, and topics are rendered only while the two agree on the language. Choosing a
 * language in the modal fetches the topics again through `fetchData`. Only the topics depend on
 * that data, so the search, the chat and the tickets stay on the page while it loads or after it
 * has failed.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useObserved } from '../../../core/records/observable';
import { callBot } from '../../../shared/support/callBot';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { RowPanel } from '../../../ui/boxes/RowPanel';
import { Icon } from '../../../ui/icons/Icon';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynLoader } from '../../../ui/VynLoader';
import { HelpCategories } from './HelpCategories';
import { HelpCentreState } from './HelpCentreState';
import { fetchData, type HelpCentre, helpCentre } from './helpCentre';
import { LanguageSelectionModal } from './LanguageSelectionModal';
import { type Media, MediaModal } from './MediaModal';
import { PRHelps } from './PRHelps';
import { SearchFaqComponent } from './SearchFaqComponent';
import { TopQueries } from './TopQueries';
import { TopVideoList } from './TopVideoList';
import { introduction } from './videos';

/** First page of the help section. */
export default function CustomerSupport() {
  const navigation = useNavigation();
  const calledFrom = useParams('CustomerSupport')?.calledFrom;
  const { data, hasFailed } = helpCentre.useData();
  const language = useObserved(() => HelpCentreState.language);
  const [showLanguageModal, setShowLanguageModal] = useState(false);
  // Empty until the topics have loaded. The language icon needs at least two languages, so it is
  // missing until then.
  const languages = data?.languages ?? [];

  // Refetches the help topics at each visit, because the suggested topics change from day to day.
  useEffect(() => {
    // Comes before `fetchIfNeeded`, which could otherwise be content with the topics from an
    // earlier visit.
    helpCentre.invalidate();
    helpCentre.fetchIfNeeded();
  }, []);
  // Tied to focus, not to mounting like the effect above, so returning from the tickets counts as
  // a page view too.
  useFocusEffect(() => EventLogger.pageEvent({ pageName: 'Page_CustomerSupport', calledFrom }));

  // The error ends here as a toast, so the promise given to the modal resolves even if the
  // language couldn't be fetched.
  const changeLanguage = (next: string) =>
    fetchData(next).catch((error) => showErrorToast(error, {}, 'Please try after some time', 'long'));

  // If the selected language is "hi" while `data` still holds "en", `QueryContent` gets false
  // instead of the topics, so the page doesn't show topics in a language other than the selected
  // one.
  return (
    <ScreenWithHeader
      navigation={navigation}
      title="Help centre"
      right={languages.length > 1 && <Icon name="language" color={THEME.text_white} />}
      onRightPress={() => setShowLanguageModal(true)}
      rightLabel="Select Language"
    >
      <ScrollView contentContainerStyle={styles.page}>
        <SearchFaqComponent />
        <QueryContent
          what="the help topics"
          hasFailed={hasFailed}
          onRetry={helpCentre.fetchIfNeeded}
          placeholder={<VynLoader height={80} />}
        >
          {data?.language === language && <Topics help={data} />}
        </QueryContent>
        <View style={styles.section}>
          <SectionTitle title="Talk to us" />
          <RowPanel>
            <ActionRow
              icon="chat"
              title="Chat with us"
              text="Ask us anything"
              onPress={() => callBot(navigation, { calledFrom: 'help', redirectionType: 'BOT' })}
            />
            <ActionRow
              icon="confirmation-number"
              title="Your support tickets"
              text="See your requests and our replies"
              onPress={() => navigation.navigate('OpenClosedTicket')}
            />
          </RowPanel>
        </View>
      </ScrollView>
      <LanguageSelectionModal
        showLanguageModal={showLanguageModal}
        setShowLanguageModal={setShowLanguageModal}
        fetchData={changeLanguage}
        data={languages}
        defaultLanguage={language}
      />
    </ScreenWithHeader>
  );
}

/**
 * Renders the loaded help topics. Top queries and categories disappear together with their heading
 * if their list is empty. The video section is always there: without videos from the backend, it
 * falls back to the introduction.
 */
function Topics({ help }: { help: HelpCentre }) {
  const { predictions, topQueries, categories, topVideos } = help;
  // The video in `MediaModal`, or null if none is open. A press in the list sets it and closing
  // the modal resets it. The state is lost when `Topics` is unmounted, for example while the data
  // and the selected language differ.
  const [video, setVideo] = useState<Media | null>(null);
  return (
    <>
      <PRHelps predictionData={predictions} />
      {topQueries.length > 0 && (
        <View style={styles.section}>
          <SectionTitle title="Top queries" />
          <TopQueries topQueries={topQueries} />
        </View>
      )}
      {categories.length > 0 && (
        <View style={styles.section}>
          <SectionTitle title="Help topics" />
          <HelpCategories categories={categories} />
        </View>
      )}
      <View style={styles.section}>
        <SectionTitle title="Watch how Quorvel works" />
        <TopVideoList topVideoList={topVideos.length > 0 ? topVideos : [introduction]} onPlay={setVideo} />
      </View>
      <MediaModal media={video} onClose={() => setVideo(null)} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.l, paddingVertical: DIMENSIONS.SPACING.l },
  section: { gap: DIMENSIONS.SPACING.sm },
});
