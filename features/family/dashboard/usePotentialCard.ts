/*
 * Carries the invitation of one suggested relative through the limit step and the phone step to
 * the confirmation page. The result travels in the shared `FamilyInviteState`, not in navigation
 * parameters, so it must be written before navigating. Opening, closing and changing the step are
 * separate, which lets the sheet hide without losing its place.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { os } from '../../../platform/os';
import { pickContact } from '../contacts/pickContact';
import { FamilyInviteState } from '../FamilyInviteState';
import { isPhoneNumber } from '../invite/phoneNumbers';
import { relationLabelOf } from '../relations';
import type { PotentialMember } from './suggestions';

const log = (action_name: string, action: string) => {
  amplitudeLogEvent(amplitudeEvents.FAMILY_JOURNEY, { action_name });
  EventLogger.actionEvent({ action, pageName: 'FamilyPrimaryDashboard' });
};

interface Options {
  member: PotentialMember;
  cardLimit: number | null;
  mayReadContacts: () => Promise<boolean>;
  navigation: Pick<ScreenNavigation, 'navigate'>;
}

/** State of the sheet for inviting a suggested relative. The sheet has two steps: monthly limit and phone number. */
export function usePotentialCard({ member, cardLimit, mayReadContacts, navigation }: Options) {
  const [isOpen, setIsOpen] = useState(false);
  const [step, setStep] = useState<'limit' | 'phone'>('limit');
  const [chosenLimit, setChosenLimit] = useState<number | null>(null);
  const [typedPhone, setPhone] = useState<string | null>(null);
  const limit = chosenLimit ?? cardLimit;
  // A typed or picked number takes precedence over the known one. Because of `??`, a field that
  // the customer has cleared stays cleared.
  const phone = typedPhone ?? member.mobile ?? null;

  const invite = (phoneNo: string) => {
    setIsOpen(false);
    Object.assign(FamilyInviteState, {
      fName: member.firstName,
      lName: member.lastName,
      relationship: relationLabelOf(member.relationship) ?? null,
      limit,
      phoneNo,
      cardType: 'FP',
    });
    navigation.navigate('FamilyConfirmDetails');
  };

  return {
    isOpen,
    step,
    limit,
    phone,
    setLimit: setChosenLimit,
    setPhone,

    open() {
      log('Potential_member_selected', 'PotentialMemberSelected');
      setIsOpen(true);
    },
    // Returns to the limit step but keeps the chosen limit and the typed number.
    close() {
      setIsOpen(false);
      setStep('limit');
    },
    restart: () => setStep('limit'),

    confirmLimit() {
      log('Potential_amount_filled', 'PotentialAmountFilled');
      setStep('phone');
      // A valid known number makes the phone step unnecessary, so the invitation goes ahead at
      // once.
      if (isPhoneNumber(member.mobile)) invite(member.mobile);
    },
    confirmPhone() {
      if (!isPhoneNumber(phone)) return;
      Keyboard.dismiss();
      log('Potential_phone_filled', 'PotentialPhoneFilled');
      invite(phone);
    },

    // Hides the sheet while the picker is open, without `close`, which would reset the step. The
    // sheet returns on the phone step even if permission is refused or nothing is chosen, and the
    // earlier number then stays.
    async pickFromContacts() {
      setIsOpen(false);
      // The iOS contact picker needs no permission, because the app only receives the contact that the customer
      // chooses.
      const contact = os.name === 'ios' || (await mayReadContacts()) ? await pickContact() : null;
      if (contact) setPhone(contact.number);
      setIsOpen(true);
    },
  };
}
