/*
 * Frame shared by the help pages: a header plus content that depends on the state of the help
 * data. Mounting a page requests the data through `helpCentre`. Until it arrives, a loader or an
 * error with a retry button takes the place of the content.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton } from '../../../ui/buttons/VynButton';
import { ListError } from '../../../ui/placeholders/ListError';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { VynLoader } from '../../../ui/VynLoader';
import { type HelpCentre, helpCentre } from './helpCentre';

interface HelpPageProps {
  /**
   * Is also called before the data has arrived, so it must cope with undefined.
   */
  title: (help: HelpCentre | undefined) => string;
  children: (help: HelpCentre) => ReactNode;
}

/** Layout of the pages with help questions. Loads the questions before it renders `children`. */
export function HelpPage({ title, children }: HelpPageProps) {
  const navigation = useNavigation();
  const { data, isLoading, hasFailed } = helpCentre.useData();
  useEffect(() => void helpCentre.fetchIfNeeded(), []);

  // Data is checked first, so content that is already there stays visible even if a later request
  // fails. The error needs both `hasFailed` and no running request; during a retry the loader
  // replaces it.
  return (
    <ScreenWithHeader navigation={navigation} title={title(data)}>
      {data ? children(data) : hasFailed && !isLoading ? <Failed /> : <VynLoader />}
    </ScreenWithHeader>
  );
}

const Failed = () => (
  <View style={styles.failed}>
    <ListError hasFailed header="Please try after some time" description="We couldn’t load the help page.">
      <VynButton text="Retry" onPress={helpCentre.fetchIfNeeded} />
    </ListError>
  </View>
);

const styles = StyleSheet.create({ failed: { flex: 1, justifyContent: 'center' } });
