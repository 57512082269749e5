import { useRef, useState } from 'react';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { EventLogger } from '../../../core/logging/EventLogger';
import { keyValueStore } from '../../../platform/keyValueStore';
import { links } from '../../../platform/links';
import { type PermissionAnswer, permissions } from '../../../platform/permissions';

/**
 * Storage key. Its value is "true" if the system has granted the permission or won't ask again. The value stays after a
 * logout, because the permission belongs to the phone.
 */
const KEY = 'contactsPermission';

const isGranted = (answer: PermissionAnswer) => answer === 'granted' || answer === 'limited';

interface Question {
  /** True if the system won't ask again. The customer then has to open the phone's settings. */
  onlySettingsHelp: boolean;
  answer: (mayRead: boolean) => void;
}

/**
 * Requests access to the phone's contacts. Before the system's dialog opens, `ContactsPermissionDialog` explains the
 * request:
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

  /** Returns true if the app may read the contacts. Requests the permission first if it isn't granted yet. */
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
    // Android can return "blocked" without showing its dialog, so the app's dialog stays open and shows a button for
    // the settings.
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
