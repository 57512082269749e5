import { useState } from 'react';
import { needed } from '../../../core/errors/basicValidators';
import { tellFailure } from '../../../core/errors/tellFailure';
import { getFormattedDate } from '../../../core/helpers/dates';
import { textAt } from '../../../core/helpers/lookups';
import { openLink } from '../../../core/links/openLink';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { toast } from '../../../platform/toast';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import type { Notice } from './legalNotices';

const askDocument = (dueId: string | undefined, elementId: string) =>
  new APIService(API_URLS.getLRNDocument, {
    queryParams: { dueId: dueId ?? '', elementId },
    validator: (answer) => needed(textAt('fileUrl', answer), 'fileUrl'),
  }).sendRequest();

/** One letter; a press opens it outside the app. */
export function NoticeComponent({
  notice,
  dueId,
  isNew,
}: {
  notice: Notice;
  dueId?: string;
  isNew: boolean;
}) {
  const [isLoading, setIsLoading] = useState(false);
  const { name, date, elementId } = notice;
  const open = async () => {
    if (!elementId) {
      toast.show('This letter can’t be opened here', 'long');
      return;
    }
    setIsLoading(true);
    try {
      await openLink(await askDocument(dueId, elementId));
    } catch (error) {
      tellFailure(error, {}, 'Please try after sometime', 'long');
    }
    setIsLoading(false);
  };
  return (
    <ActionRow
      icon="receipt"
      tone={isNew ? 'amber' : 'blue'}
      title={name}
      text={[isNew && 'New', getFormattedDate({ date })].filter(Boolean).join(' · ')}
      isLoading={isLoading}
      onPress={open}
    />
  );
}
