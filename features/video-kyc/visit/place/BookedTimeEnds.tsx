import { InfoNoteContainer } from '../../../../ui/boxes/InfoNoteContainer';

/** For a visit that is moved: the company gives its time away as soon as it has the place. */
export const BookedTimeEnds = () => (
  <InfoNoteContainer text="Your booked time ends when you go on from here. You then choose a new one." />
);
