import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { InfoModal, type ModalData } from './InfoModal';

interface InfoButtonProps {
  listData: readonly { btnText: string; modalData: ModalData }[];
  /** Use "DARK" on pages with a dark background: the links are then white. */
  theme?: 'DARK' | 'LIGHT';
}

const colours = { DARK: THEME.bg_white, LIGHT: THEME.text_black };

/** Underlined links. Each link opens a sheet with a text, such as the terms. */
export function InfoButton({ listData, theme = 'DARK' }: InfoButtonProps) {
  const [shown, setShown] = useState<ModalData | null>(null);
  if (listData.length === 0) return null;
  return (
    <View style={styles.row}>
      {listData.map(({ btnText, modalData }) => (
        <UnderlineButton
          key={btnText}
          text={btnText}
          color={colours[theme]}
          fontStyle="medium"
          onPress={() => setShown(modalData)}
        />
      ))}
      <InfoModal modalData={shown} handleModal={() => setShown(null)} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.l,
    marginVertical: DIMENSIONS.SPACING.s,
  },
});
