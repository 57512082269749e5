/*
 * Draws one stamp in the middle of a full-screen layer: picture, pill with the content, optional
 * text and a closing hint. The parent owns the state: it passes a `face` to open the layer and
 * must set it to null when `onClose` is called, because nothing here hides the layer by itself.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Confetti } from '../../../ui/Confetti';
import { ModalLayer } from '../../../ui/sheets/ModalLayer';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { DIMENSIONS, SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { PrizePicture } from './PrizePicture';
import { PrizePill } from './PrizePill';
import type { StampFace } from './stampFace';

interface StampModalProps {
  /** Stamp to show. Null closes the modal. */
  face: StampFace | null;
  onClose: () => void;
}

/** Shows a stamp as a full-screen modal. A press anywhere closes the modal. */
export function StampModal({ face, onClose }: StampModalProps) {
  // `face` alone decides whether the layer is visible, while the content is read from `shown`. The
  // two are separate so that the layer still has a stamp to draw after `face` has become null.
  const shown = useLastNonNull(face);
  if (!shown) return null;
  const { url, content, isLocked, text } = shown;
  return (
    <ModalLayer
      fills
      isVisible={face !== null}
      onClose={onClose}
      closesBeside
      label="Your stamp"
      swipe="down"
      backdropColor={`${THEME.bg_black}E6`}
    >
      <Touchable onPress={onClose} pressedOpacity={1} style={styles.page}>
        <PrizePicture url={url} width={SCREEN_WIDTH / 2} height={SCREEN_WIDTH / 2} />
        <PrizePill content={content} isLocked={isLocked} size="m" />
        {text && (
          <VynText size="s" color="white" style={styles.text}>
            {text}
          </VynText>
        )}
        <VynText size="xxs" color={THEME.bg_less_prone}>
          Tap to close
        </VynText>
      </Touchable>
      {!isLocked && <Confetti height={SCREEN_HEIGHT} />}
    </ModalLayer>
  );
}

/**
 * `page` spans the screen width and grows with `flex: 1`, so that presses beside the picture also
 * reach the `Touchable`.
 */
const styles = StyleSheet.create({
  page: {
    width: SCREEN_WIDTH,
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingHorizontal: DIMENSIONS.SPACING.l,
  },
  text: { lineHeight: 23 },
});
