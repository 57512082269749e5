/*
 * Lays out a `SheetNote` in a `Drawer` with a single button; the button and the drawer get the
 * same `onClose`, so the caller can't tell which one closed the sheet.
 */
import { VynButton } from '../buttons/VynButton';
import { Drawer } from './Drawer';
import { SheetNote, type SheetNoteProps } from './SheetNote';

interface NoteSheetProps extends SheetNoteProps {
  isVisible: boolean;
  onClose: () => void;
  /**
   * Required here, unlike in `SheetNoteProps`, because it is also the drawer's label.
   */
  title: string;
  button: string;
}

/** Something to read before going on. */
export const NoteSheet = ({ isVisible, onClose, button, ...note }: NoteSheetProps) => (
  <Drawer isVisible={isVisible} closeModal={onClose} label={note.title}>
    <SheetNote {...note}>
      <VynButton text={button} onPress={onClose} />
    </SheetNote>
  </Drawer>
);
