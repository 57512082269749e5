/** Whether an applicant's home is their own. */
export const addressType = { PERMANENT: 0, RENTAL: 1 } as const;
