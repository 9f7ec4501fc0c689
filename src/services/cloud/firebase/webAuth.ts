/** What the app uses of the sign-in SDK: a browser loads nothing else of it. */
export {
  FacebookAuthProvider,
  getAdditionalUserInfo,
  onAuthStateChanged,
  signInWithCredential,
  signInWithCustomToken,
  signInWithEmailAndPassword,
  signOut,
  unlink,
  updateEmail,
  updateProfile,
} from 'firebase/auth';
