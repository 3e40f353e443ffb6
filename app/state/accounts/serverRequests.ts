import type { DeviceRecord } from '../../services/device';
import type { NameByLanguage } from '../../services/translations/byLanguage';
import type { NewPassword } from './actions';

/** What the sign-in operations are sent. The device record goes with most of them. */
interface DeviceIds {
  DeviceId: string;
  DeviceType: string;
}
type Device = Partial<DeviceRecord>;
interface VerifiedAction {
  ActionTokenId?: string | null;
}
interface Channel {
  AcquireChannel: string;
}

export type VisitorSignIn = DeviceIds & Channel & Device;
export type PasswordSignIn = VisitorSignIn & { UserName: string; Password: string };
export type PhoneSignIn = VisitorSignIn &
  VerifiedAction & { PhoneNumber: string; AuthCode: string; DeviceAdvertId: string };
export type EmailSignIn = PasswordSignIn & { DeviceAdvertId: string };
export type CodeSignIn = DeviceIds & Channel & VerifiedAction & { AuthCode: string };
export type OnePassSignIn = Device & { AccessToken: string; AppCountry: string; DeviceAdvertId: string };
export type NewPasswordOf = DeviceIds & Pick<NewPassword, 'Password1' | 'Password2'> & { UserName: string };
export type Registration = NewPasswordOf & Partial<Channel> & Device & VerifiedAction;
export type PasswordChange = NewPasswordOf & VerifiedAction;
export type OldPasswordChange = NewPasswordOf & { OldPassword: string };
export type PhoneBinding = DeviceIds & VerifiedAction & { AuthCode: string; ThirdPartyType: string };
export type EmailBinding = DeviceIds & { Email: string; Password: string; ThirdPartyType: string };

export interface VersionQuery {
  n: string;
  p: string;
  v: string;
  b?: string | null;
  flavor?: string;
}
export interface VersionStatus {
  AppReview: boolean;
  NeedUpdate?: boolean;
  ForceUpdate?: boolean;
  /** What is new, a line each. */
  UpdateDescription?: NameByLanguage[];
}

export interface CrashReport {
  UserToken: string;
  Environment: string;
  Version: string;
  ErrorInfo: string;
  DeviceInfo: string;
}

/** What members tell us, and what the application reports by itself. */
export interface AppFeedback {
  FeedbackText: string;
  Contact?: string;
  /** The pictures, in the folder of the day that the date bucket names. */
  PictureFileNames?: string[];
  DateBucket?: string;
  DeviceInfo: object | string;
  UserName?: string;
  DisplayName?: string;
}
