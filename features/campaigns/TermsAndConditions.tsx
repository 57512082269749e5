/*
 * Page that shows the terms and conditions it receives as a navigation parameter. It loads nothing
 * itself, so the page that opens it must pass the texts along.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useParams } from '../../core/navigation/useParams';
import { BulletList } from '../../ui/BulletList';
import { ListError } from '../../ui/placeholders/ListError';
import { ScreenWithHeader } from '../../ui/ScreenWithHeader';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';

export default function TermsAndConditions() {
  // Covers both a page opened without parameters and parameters without `terms`. Either case gives
  // an empty list, which shows the error text below instead of a blank page.
  const { terms = [] } = useParams('TermsAndConditions') ?? {};
  return (
    <ScreenWithHeader
      navigation={useNavigation()}
      title="Terms and Conditions"
      screenBgColor={THEME.bg_white}
    >
      <ScrollView contentContainerStyle={styles.page}>
        {terms.length > 0 ? (
          <BulletList texts={terms} />
        ) : (
          <ListError
            header="We couldn’t find the terms and conditions"
            description="Please go back and try again."
          />
        )}
      </ScrollView>
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    paddingVertical: DIMENSIONS.SPACING.l,
  },
});
