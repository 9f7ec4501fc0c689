/** What only the user may see and only the backend changes. */
export interface ReadonlyProfile {
  id: string;
  userGroupIds?: string[];
}
