/** The functions that `firebaseAuth.ts` calls. If it got the whole SDK, browsers would have to load all of that. */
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
