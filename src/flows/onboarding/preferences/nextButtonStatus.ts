import { kMinStoresToFollow } from '@/domain/constants';

/** Title and state of the button under the stores, by how many are selected. */
export const nextButtonStatus = (selectedCount: number) => {
  if (selectedCount >= kMinStoresToFollow) return { title: 'Done', disabled: false };
  const missing = `Select ${kMinStoresToFollow - selectedCount}`;
  return { title: selectedCount ? `${missing} more` : missing, disabled: true };
};
