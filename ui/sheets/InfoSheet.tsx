import { VynButton } from '../buttons/VynButton';
import { Drawer } from './Drawer';
import { SheetNote, type SheetNoteProps } from './SheetNote';

interface InfoSheetProps extends SheetNoteProps {
  isVisible: boolean;
  onClose: () => void;
  title: string;
  button: string;
}

/** Shows information in a sheet with a single button, which closes the sheet. */
export const InfoSheet = ({ isVisible, onClose, button, ...note }: InfoSheetProps) => (
  <Drawer isVisible={isVisible} closeModal={onClose} label={note.title}>
    <SheetNote {...note}>
      <VynButton text={button} onPress={onClose} />
    </SheetNote>
  </Drawer>
);
