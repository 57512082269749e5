import { createGlobalState } from '../../core/records/createGlobalState';

/** A card of another bank, product or network that the customer may move to. */
export interface MigrationOffer {
  /** "C:KYCDN": the cohort stands behind the colon. */
  cohortCodes?: string[];
  product?: string;
  bank?: string;
  tenantId?: number | string;
  network?: string;
  [detail: string]: unknown;
}

/** What the migration screens share. */
export const migrationData = createGlobalState(() => ({
  screens: {
    MIGRATION_SCREEN: 'MigrationScreen' as const,
    /** Once the new card is in use. */
    MIGRATION_CONGRATS: 'MigrationImportant' as const,
  },
  data: {
    /** Of the offer that a banner loaded last. */
    cohortCode: undefined as string | undefined,
    /** What is agreed to, by cohort. */
    termsAndCond: {} as Record<string, string>,
  },
  /** The help's category on moving to another card. */
  helpSection: { MIGRATION: 20 },
}));
