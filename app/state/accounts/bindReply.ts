import type { LoginResult } from './loginResult';

/** The server's answer when a number or an address is bound to the account of an outside service. */
export interface BindReply {
  BoundSuccess?: boolean;
  CurrentUser: LoginResult;
  /** The number or address already belongs to an account bound to the same kind of service. */
  BoundOld?: boolean;
  BindedUser?: unknown;
}
