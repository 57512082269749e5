/** Error texts for all kinds of Aadhaar verification. */
export const aadhaarFaults = {
  otpLimit: {
    title: 'OTP Limit Reached',
    text: 'Too many OTP verification attempts. Please try again by re-entering your Aadhaar Number.',
  },
  noService: {
    title: 'Aadhaar Service Unavailable',
    text: 'Your Aadhaar service may be unavailable. Please try again after some time.',
  },
  invalidNumber: {
    title: 'Invalid Aadhaar Number',
    text: 'Please enter a valid Aadhaar Number.',
  },
};
