import { useEffect, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { booleanAt, objectAt } from '../../../core/helpers/lookups';
import { getProductType } from '../../../core/helpers/product';
import { EventLogger } from '../../../core/logging/EventLogger';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { useTask } from '../../../core/navigation/useTask';
import type { ProductType } from '../../../core/records/PRODUCT_CONSTANTS';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { useStepDone } from '../../../shared/application/useStepDone';

export interface CardName {
  firstName: string;
  lastName: string;
}

/** "confirm" asks the applicant to confirm the name. The other values are errors in the name. */
export type NameQuestion = 'confirm' | 'empty' | 'tooLong' | 'mismatch';

/** Maximum number of letters on the card. The space between first and last name isn't counted. */
const MAX_LENGTH = 26;

const trimmed = ({ firstName, lastName }: CardName): CardName => ({
  firstName: firstName.trim(),
  lastName: lastName.trim(),
});

export function questionOn(name: CardName): NameQuestion {
  const { firstName, lastName } = trimmed(name);
  if (!firstName) return 'empty';
  return firstName.length + lastName.length <= MAX_LENGTH ? 'confirm' : 'tooLong';
}

/** Holds the name for the card, and sends it to the bank after the applicant has confirmed it. */
export function useEmbossingName() {
  const finishStep = useStepDone();
  const [name, keepName] = useState<CardName>({
    firstName: GLOBAL_DATA.firstName.toUpperCase(),
    lastName: GLOBAL_DATA.lastName.toUpperCase(),
  });
  const [productType, setProductType] = useState<ProductType | 'unknown' | null>(null);
  const [drawer, setDrawer] = useState<NameQuestion | null>(null);
  const { isBusy, run } = useTask();

  useEffect(() => {
    getProductType().then(setProductType, () => setProductType('unknown'));
  }, []);

  const putEmbossingName = () =>
    run(async () => {
      setDrawer(null);
      try {
        const { status, data } = await apiFetchInstance(API_URLS.updateEmbossingName, 'PUT', trimmed(name));
        if (status === 202) return takeAnswer(data);
        if (status === 400) setDrawer('tooLong');
        else toast.show(status === 500 ? 'Service Unavailable' : 'Please try after some time', 'long');
      } catch (error) {
        if (!isSessionExpired(error))
          EventLogger.errorLog({ error, funcName: 'putEmbossingName', fileName: 'EmbossingName' });
      }
    });

  function takeAnswer(answer: unknown): (() => void) | undefined {
    if (!objectAt('', answer)) throw new Error('The response is not an object');
    const nameMatched = booleanAt('nameMatched', answer) === true;
    analytics.event('Data_NameMatchEmbossing', { nameMatched, nameEntered: name.firstName + name.lastName });
    if (nameMatched) return finishStep;
    setDrawer('mismatch');
  }

  return {
    name,
    // Names on cards are in capitals. The text field's `autoCapitalize` isn't enough, because browsers ignore it with a
    // hardware keyboard.
    setName: (text: string, part: string) =>
      keepName((before) => ({ ...before, [part]: text.toUpperCase() })),
    drawer,
    closeDrawer: () => setDrawer(null),
    productType,
    isSending: isBusy,
    onConfirm() {
      postHogCapture.tocuhEvent({ action: 'confirm_name_embossing', pageName: 'Page_EmbossingName' });
      setDrawer(questionOn(name));
    },
    putEmbossingName,
  };
}
