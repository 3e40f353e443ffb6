import type { endpoints } from '../app/services/api/endpoints';
import type { Account } from './accounts/accounts';

type Endpoints = typeof endpoints;
export type OperationName = keyof Endpoints;
type Exchange<Operation> = Operation extends { readonly exchange?: infer Types } ? NonNullable<Types> : never;
type ParamsOf<Operation> = Exchange<Operation> extends { params: infer Params } ? Params : never;
type ReplyOf<Operation> = Exchange<Operation> extends { reply: infer Reply } ? Reply : never;

/** A form with files as it arrives here. */
export interface ReceivedForm {
  get(name: string): unknown;
  getAll(name: string): unknown[];
}

/** Who asks, as far as the request's token tells. */
interface Asker {
  token?: string;
  account?: Account;
  language: 'en' | 'zh';
  /** The address under which the asker reached the server. */
  host: string;
}

/** What a member may read and do: for operations that nobody else may call. */
export interface MemberAsker extends Asker {
  token: string;
  account: Account;
}

/**
 * The handlers of one area, by the name of the operation. Their types come from the application's own table. All of
 * them are synchronous, so that everything that one of them writes is a single write.
 */
export type Handlers = {
  [Name in OperationName]?: (params: ParamsOf<Endpoints[Name]>, asker: MemberAsker) => ReplyOf<Endpoints[Name]>;
};

/** What the server answers in place of a payload: a text to show the member, in both languages. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly chinese: string,
  ) {
    super(message);
  }
}
