/**
 * Reasons why the applicant wants to do the video call later. The chosen reasons are sent to the backend in this order.
 */
export const doLaterReasons = [
  { text: "I don't have a PAN Card", keyProperty: 'PAN_NOT_ISSUED' },
  { text: "I don't have my original PAN \nCard right now", keyProperty: 'PAN_NOT_AVAILABLE' },
  { text: 'My PAN Card is Damaged', keyProperty: 'PAN_DAMAGED' },
  { text: "I don't have a pen & paper \nright now", keyProperty: 'PEN_PAPER_NOT_AVAILABLE' },
] as const;
