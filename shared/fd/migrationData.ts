import { createGlobalState } from '../../core/records/createGlobalState';

/** Offer to replace the customer's card by a card of another bank, product or network (migration). */
export interface MigrationOffer {
  /** Codes such as "C:KYCDN". The part after the colon is the cohort. */
  cohortCodes?: string[];
  product?: string;
  bank?: string;
  tenantId?: number | string;
  network?: string;
  [detail: string]: unknown;
}

export const migrationData = createGlobalState(() => ({
  screens: {
    MIGRATION_SCREEN: 'MigrationScreen' as const,
    /** Page that opens after the new card of a migration has been activated. */
    MIGRATION_CONGRATS: 'MigrationImportant' as const,
  },
  data: {
    /** Cohort of the migration offer that a banner has loaded last. */
    cohortCode: undefined as string | undefined,
    /** Terms and conditions, by cohort. */
    termsAndCond: {} as Record<string, string>,
  },
  /** Id of the help category about migrations to another card. */
  helpSection: { MIGRATION: 20 },
}));
