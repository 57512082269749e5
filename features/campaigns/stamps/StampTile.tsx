import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Spinner } from '../../../ui/Spinner';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { PrizePicture } from '../prizes/PrizePicture';
import { PrizePill } from '../prizes/PrizePill';
import { type StampFace, screenReaderText } from '../prizes/stampFace';

interface StampTileProps {
  face: StampFace;
  /** Number of the stamp in the list, starting at 1. */
  place: number;
  onPress: () => void;
  disabled?: boolean;
  /** True while the stamp is being opened. */
  isBusy?: boolean;
}

/** Shows a stamp with its content, such as "250 points". If the customer can open the stamp, shows "Claim" instead. */
export const StampTile = ({ face, place, onPress, disabled, isBusy = false }: StampTileProps) => {
  const { url, content, isLocked, isClaimable } = face;
  return (
    <Touchable
      label={`Stamp ${place}, ${screenReaderText(content)}`}
      onPress={onPress}
      disabled={disabled}
      state={{ busy: isBusy }}
      style={styles.tile}
    >
      <View style={isBusy && styles.busy}>
        <PrizePicture url={url} width={SIDE} height={SIDE} />
      </View>
      {isBusy ? (
        <Spinner color={THEME.waitlist_blue} />
      ) : (
        <PrizePill content={content} isLocked={isLocked} isAction={isClaimable} size="xxs" />
      )}
    </Touchable>
  );
};

const SIDE = 88;
const styles = StyleSheet.create({
  tile: { width: '47%', alignItems: 'center', gap: DIMENSIONS.SPACING.s, paddingVertical: 6 },
  busy: { opacity: 0.4 },
});
