/** What only the user may see and change. */
export interface PrivateProfile {
  id: string;
  email?: string;
  phoneNumber?: string;
}
