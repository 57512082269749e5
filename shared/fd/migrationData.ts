import { createGlobalState } from '../../core/records/createGlobalState';

/** Card of another bank, product or network that the customer can switch to. */
export interface MigrationOffer {
  /** Codes such as "C:KYCDN". The part after the colon is the cohort. */
  cohortCodes?: string[];
  product?: string;
  bank?: string;
  tenantId?: number | string;
  network?: string;
  [detail: string]: unknown;
}

/** State that the migration pages share. */
export const migrationData = createGlobalState(() => ({
  screens: {
    MIGRATION_SCREEN: 'MigrationScreen' as const,
    /** Page that opens after the new card was activated. */
    MIGRATION_CONGRATS: 'MigrationImportant' as const,
  },
  data: {
    /** Cohort of the offer that a banner loaded last. */
    cohortCode: undefined as string | undefined,
    /** Terms and conditions, by cohort. */
    termsAndCond: {} as Record<string, string>,
  },
  /** Help category for switching to another card. */
  helpSection: { MIGRATION: 20 },
}));
