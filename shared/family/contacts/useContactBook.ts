import { useEffect, useState } from 'react';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { contactBook } from '../../../platform/contactBook';
import { useStableCallback } from '../../../ui/forms/useStableCallback';
import { type ContactEntry, entriesOf } from './contactEntries';

type Book =
  | { is: 'loading' }
  | { is: 'read'; entries: readonly ContactEntry[] }
  /** The phone has no contacts, the customer refused the permission, or reading the contacts failed. */
  | { is: 'empty' | 'refused' | 'failed' };

async function read(askForPermission: () => Promise<boolean>): Promise<Book> {
  if (!(await askForPermission())) return { is: 'refused' };
  try {
    const entries = entriesOf(await contactBook.all());
    return entries.length > 0 ? { is: 'read', entries } : { is: 'empty' };
  } catch (error) {
    sendErrorToFirebase(`Error in reading the contacts, ${error}`);
    return { is: 'failed' };
  }
}

/** Reads the phone's contacts when the page opens. Call `load` to try again. */
export function useContactBook(askForPermission: () => Promise<boolean>) {
  const [book, setBook] = useState<Book>({ is: 'loading' });
  const load = useStableCallback(async () => {
    setBook({ is: 'loading' });
    setBook(await read(askForPermission));
  });
  useEffect(() => void load(), [load]);
  return { book, load };
}
