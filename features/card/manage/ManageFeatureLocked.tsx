import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ManageItemUiState, type ManageUiState } from './ManageItem';
import { useManageStore } from './useManageStore';

const subTitle = 'This feature is currently unavailable for you.';
const MODAL_TEXT: { readonly [State in ManageUiState]?: string } = {
  LOCKED: 'Feature Unavailable',
  ERROR: 'Unable to Fetch',
};

/** Says why a tile of the grid leads nowhere. */
export function ManageFeatureLocked() {
  const { modalState, reset } = useManageStore();
  const title = MODAL_TEXT[modalState] ?? 'Feature Locked';
  return (
    <Drawer isVisible={modalState !== ManageItemUiState.HIDDEN} closeModal={reset} label={title}>
      <View style={styles.content}>
        <DrawerMarker />
        <VynText size="r" fontStyle="bold">
          {title}
        </VynText>
        <VynText color={THEME.text_body_main}>{subTitle}</VynText>
        <VynButton
          type={VynButtonTypes.ACTIVE}
          text="Okay"
          width={VynButtonWidthSize.LARGE}
          onPress={reset}
        />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  content: { gap: DIMENSIONS.SPACING.r, paddingHorizontal: DIMENSIONS.SPACING.l },
});
