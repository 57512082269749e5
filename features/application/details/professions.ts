/*
 * Loads the bank's occupations for the form and reduces the answer to entries that can be shown
 * and sent back. Both levels of the list pass through the same filter while the answer is
 * validated, so callers get only entries with a label and a value.
 */
import { listValidator } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { toast } from '../../../platform/toast';

export interface Profession {
  label: string;
  /** Bank's id for the occupation or profession. */
  value: string;
}

interface Occupation extends Profession {
  subCategories: Profession[];
}

const toProfessions = (records: Record<string, unknown>[] = []): Profession[] =>
  records.flatMap((record) => {
    const label = stringAt('label', record);
    const value = stringAt('value', record);
    return label && value ? [{ label, value }] : [];
  });

/**
 * The inner list has one element or none, so an occupation without a label or value disappears
 * together with its professions.
 */
const toOccupations = (answer: unknown): Occupation[] =>
  listValidator(answer).flatMap((record) =>
    toProfessions([record]).map((occupation) => ({
      ...occupation,
      subCategories: toProfessions(objectsAt('subCategories', record)),
    })),
  );

/** The bank's list of occupations, each with its professions. */
export const professions = createQuery({
  async request() {
    try {
      return await new APIService(API_URLS.fetchProfessionList, { validator: toOccupations }).sendRequest();
    } catch (error) {
      if (!isSessionExpired(error)) toast.show('Failed to get list', 'long');
      // Without this, the query would take the failure for a successful, undefined list.
      throw error;
    }
  },
});
