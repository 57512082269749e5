/*
 * Shows a note in a `Drawer` with one button, which calls the same `onClose` as the back key, a
 * swipe down or a tap beside the sheet.
 */
import { VynButton } from '../buttons/VynButton';
import { Drawer } from './Drawer';
import { SheetNote, type SheetNoteProps } from './SheetNote';

interface InfoSheetProps extends SheetNoteProps {
  isVisible: boolean;
  onClose: () => void;
  title: string;
  button: string;
}

export const InfoSheet = ({ isVisible, onClose, button, ...note }: InfoSheetProps) => (
  <Drawer isVisible={isVisible} closeModal={onClose} label={note.title}>
    <SheetNote {...note}>
      <VynButton text={button} onPress={onClose} />
    </SheetNote>
  </Drawer>
);
