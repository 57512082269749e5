/*
 * Logs a press and then navigates to `FaqSearchResults`, without parameters. No text can be typed
 * here, so this component holds no search text and sends no request. Its frame is the `searchBar`
 * style that `SearchField` exports, so a change to that style changes this button too.
 */
import { StyleSheet } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Touchable } from '../../../ui/buttons/Touchable';
import { searchBar } from '../../../ui/forms/SearchField';
import { Icon } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Button that looks like a search field. A press opens the search page. */
export function SearchFaqComponent() {
  const navigation = useNavigation();
  const open = () => {
    EventLogger.actionEvent({ action: 'SearchFaqCta', pageName: 'Page_CustomerSupport' });
    navigation.navigate('FaqSearchResults');
  };
  return (
    <Touchable onPress={open} style={searchBar}>
      <Icon name="search" size={20} color={THEME.text_gray} />
      <VynText color="inactive" textAlign="left" style={styles.text}>
        Search your queries
      </VynText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  text: { flex: 1 },
});
