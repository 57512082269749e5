/*
 * Lets the customer choose a contact through the browser's contact picker and reduces the answer
 * to one name and number.
 */
import type { ContactPicker } from './contactPicker';

interface BrowserContacts {
  select(properties: ['name', 'tel']): Promise<{ name: string[]; tel: string[] }[]>;
}

/** Contact picker API, which only browsers on phones have. */
const contacts = () => (navigator as { contacts?: BrowserContacts }).contacts;

export const contactPicker: ContactPicker = {
  async pick() {
    // Without this API the list is empty, so the result is null, as for a contact without a
    // number.
    const [contact] = (await contacts()?.select(['name', 'tel'])) ?? [];
    return contact?.tel[0] ? { displayName: contact.name[0] ?? '', number: contact.tel[0] } : null;
  },
};
