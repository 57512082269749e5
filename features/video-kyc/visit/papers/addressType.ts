/** PERMANENT if the applicant owns the home, RENTAL if it is rented. */
export const addressType = { PERMANENT: 0, RENTAL: 1 } as const;
