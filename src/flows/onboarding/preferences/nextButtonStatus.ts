import { kMinStoresToFollow } from '@/domain/constants';

/** The button under the stores, by how many are chosen. */
export const nextButtonStatus = (selectedCount: number) => {
  if (selectedCount >= kMinStoresToFollow) return { title: 'Done', disabled: false };
  const missing = `Select ${kMinStoresToFollow - selectedCount}`;
  return { title: selectedCount ? `${missing} more` : missing, disabled: true };
};
