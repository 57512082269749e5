/*
 * Drawer in which the customer picks the language of the help pages. Marking a row only changes
 * local state and logs the choice; the button applies it by calling `fetchData` and closes the
 * drawer. The parent owns the visibility and the current language.
 */
import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { RadioRows } from '../../../ui/forms/RadioRows';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { LanguageChoice } from './helpCentre';

interface LanguageSelectionModalProps {
  showLanguageModal: boolean;
  setShowLanguageModal: (isShown: boolean) => void;
  fetchData: (language: string) => void;
  /**
   * In each choice, the first element is the label of the row and the second is the language that
   * is logged, compared and passed to `fetchData`.
   */
  data: readonly LanguageChoice[];
  defaultLanguage: string;
}

export function LanguageSelectionModal({
  showLanguageModal,
  setShowLanguageModal,
  fetchData,
  data,
  defaultLanguage,
}: LanguageSelectionModalProps) {
  // Position of the marked row in `data`, not the language itself.
  const [marked, setMarked] = useState(0);
  const close = () => setShowLanguageModal(false);

  const mark = (index: number) => {
    const languageSelected = data[index][1];
    EventLogger.actionEvent({
      action: 'change_langugage_click',
      pageName: 'CustomerSupport',
      languageSelected,
    });
    // Applies to the next layout change, so it has to be called before the state is set.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setMarked(index);
  };
  const confirm = () => {
    // If `data` is empty, there is no marked choice and `language` is undefined. The button then
    // just closes the drawer.
    const language = data[marked]?.[1];
    // Choosing the language that is already in use causes no request.
    if (language && language !== defaultLanguage) fetchData(language);
    close();
  };

  // The mark goes back to the first row in `onHidden`, not in `close`, so that the rows don't
  // change while the drawer is still visible.
  return (
    <Drawer
      isVisible={showLanguageModal}
      closeModal={close}
      onHidden={() => setMarked(0)}
      label="Select Language"
    >
      <DrawerMarker />
      <View style={styles.column}>
        <RoundIcon name="language" size={64} />
        <VynText size="r" fontStyle="bold" accessibilityRole="header">
          Select Language
        </VynText>
        <RadioRows
          label="Select Language"
          options={data.map(([label]) => label)}
          chosen={marked}
          onChoose={mark}
        />
        <VynButton
          text="Set Language"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={confirm}
        />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
});
