/*
 * Turns one notice into a pressable row. A press runs inside `useTask`, whose busy flag is the
 * row's loading state, and fetches the document's URL before opening it.
 */
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { getFormattedDate } from '../../../core/helpers/dates';
import { openLink } from '../../../core/links/openLink';
import { useTask } from '../../../core/navigation/useTask';
import { toast } from '../../../platform/toast';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { fetchNoticeUrl } from './fetchNoticeUrl';
import type { Notice } from './legalNotices';

/** Shows a legal notice as a row. Pressing the row opens the document outside the app. */
export function NoticeComponent({
  notice,
  dueId,
  isNew,
}: {
  notice: Notice;
  dueId?: string;
  isNew: boolean;
}) {
  const { isBusy, run } = useTask();
  const { name, date, elementId } = notice;
  const open = () =>
    run(async () => {
      // Without an id there is nothing to request, so the press ends with a toast.
      if (!elementId) {
        toast.show('You can’t open this legal notice in the app', 'long');
        return;
      }
      try {
        // The URL is requested for each press, because an earlier one may have expired.
        await openLink(await fetchNoticeUrl(dueId, elementId));
      } catch (error) {
        showErrorToast(error, {}, 'Please try after some time', 'long');
      }
    });
  // If `isNew` is false, the filter removes that entry and the separator with it.
  return (
    <ActionRow
      icon="receipt"
      tone={isNew ? 'amber' : 'blue'}
      title={name}
      text={[isNew && 'New', getFormattedDate({ date })].filter(Boolean).join(' · ')}
      isLoading={isBusy}
      onPress={open}
    />
  );
}
