import type { PageScreen } from '@/components/navigation/wrapPage';
import type { AuthParamList } from './AuthParamList';
import ConnectPhoneNumberPage from './connectPhone/ConnectPhoneNumberPage';
import InviteCodeScreen from './inviteCode/InviteCodeScreen';
import LoginEmail from './login/LoginEmail';
import LoginPhone from './login/LoginPhone';
import LoginSMS from './login/LoginSMS';
import ProfileEditUserInfos from './profile/ProfileEditUserInfos';
import ProfileEditUserPhoto from './profile/ProfileEditUserPhoto';
import ProfileUserNamePage from './profile/ProfileUserNamePage';

export const AuthScreens: { [Name in keyof AuthParamList]: PageScreen } = {
  login: LoginPhone,
  loginEmailForDevOnly: LoginEmail,
  sms: LoginSMS,
  connectPhoneNumber: ConnectPhoneNumberPage,
  username: ProfileUserNamePage,
  edit: ProfileEditUserInfos,
  avatar: ProfileEditUserPhoto,
  inviteCode: InviteCodeScreen,
};
