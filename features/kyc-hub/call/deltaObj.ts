import type { IconName } from '../../../ui/icons/Icon';

/** Personal details that an agent checks during the video call, in display order. */
export const deltaObj: Readonly<Record<string, { title: string; icon: IconName }>> = {
  fatherName: { title: 'Father’s name', icon: 'person' },
  motherName: { title: 'Mother’s name', icon: 'person' },
  spouseName: { title: 'Spouse’s name', icon: 'person' },
  maritalStatus: { title: 'Marital status', icon: 'group' },
  occupation: { title: 'Occupation', icon: 'store' },
  annualIncome: { title: 'Annual income', icon: 'insert-chart' },
  address: { title: 'Address', icon: 'location-on' },
};
