import { useRef, useState } from 'react';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { EventLogger } from '../../../core/logging/EventLogger';
import { keyValueStore } from '../../../platform/keyValueStore';
import { links } from '../../../platform/links';
import { type PermissionAnswer, permissions } from '../../../platform/permissions';

/** "true" once the system has answered for good. It belongs to the phone, whoever is signed in. */
const KEY = 'contactsPermission';

const isGranted = (answer: PermissionAnswer) => answer === 'granted' || answer === 'limited';

interface Question {
  /** The system doesn't ask again. */
  onlySettingsHelp: boolean;
  answer: (mayRead: boolean) => void;
}

/**
 * Asks for the phone's contacts, in the app's words before the system's. A page has one such question, which
 * `ContactsPermissionDialog` shows:
 *
 *     const contacts = useContactsPermission('FamilyInvite');
 *     const choose = async () => {
 *       if (await contacts.ask()) navigation.navigate('FamilyContactScreen');
 *     };
 *     <ContactsPermissionDialog {...contacts.dialog} />
 */
export function useContactsPermission(pageName: string) {
  const [question, setQuestion] = useState<Question | null>(null);
  const isInSettings = useRef(false);

  const settle = (mayRead: boolean) => {
    setQuestion(null);
    question?.answer(mayRead);
  };

  /** Whether the contacts may be read. It answers at once where that is known, else when the customer does. */
  async function ask(): Promise<boolean> {
    const [state, wasAsked] = await Promise.all([
      permissions.check('CONTACTS').catch((): PermissionAnswer => 'denied'),
      keyValueStore.get(KEY).then(
        (kept) => kept === 'true',
        () => false,
      ),
    ]);
    if (isGranted(state) && wasAsked) return true;
    return new Promise((answer) => {
      setQuestion({ onlySettingsHelp: state === 'blocked' || wasAsked, answer });
    });
  }

  async function grant(): Promise<void> {
    EventLogger.actionEvent({ action: 'openNativePermissionPopup', pageName });
    const answer = await permissions.request('CONTACTS').catch((): PermissionAnswer => 'denied');
    if (isGranted(answer) || answer === 'blocked') await keyValueStore.set(KEY, 'true').catch(() => {});
    // Android answers this also without having asked: the way through the settings stays open.
    if (answer === 'blocked') setQuestion((now) => now && { ...now, onlySettingsHelp: true });
    else settle(isGranted(answer));
  }

  function openSettings(): void {
    EventLogger.actionEvent({ action: 'closePermissionModal', pageName });
    isInSettings.current = true;
    links.openAppSettings().catch(() => settle(false));
  }

  useOnForeground(async () => {
    if (!isInSettings.current) return;
    isInSettings.current = false;
    settle(isGranted(await permissions.check('CONTACTS').catch((): PermissionAnswer => 'denied')));
  });

  return {
    ask,
    dialog: {
      isVisible: question !== null,
      onlySettingsHelp: question?.onlySettingsHelp ?? false,
      onGrant: grant,
      onOpenSettings: openSettings,
      onDeny: () => settle(false),
    },
  };
}
