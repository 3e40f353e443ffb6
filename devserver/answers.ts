/*
 * Finds the handler for a method and path, runs it, and turns its outcome into a reply. While the
 * module loads, the handlers of all areas are merged into one record, and a loop joins them with
 * `endpoints` into the map `operations`. `answerTo` then works from that map alone: it finds the
 * operation, learns from the token who asks, and calls the handler inside `inOneWrite`. What a
 * handler throws becomes an `error` in the reply and does not reach the caller as an exception.
 */
import { endpoints } from '../app/services/api/endpoints';
import { ERROR_MESSAGE } from '../app/services/constants/errors';
import { academyHandlers } from './academy/handlers';
import { accountOf } from './accounts/accounts';
import { accountHandlers, openOperations } from './accounts/handlers';
import { bookmarkHandlers } from './bookmarks/handlers';
import { chatHandlers } from './chat/handlers';
import { circleHandlers } from './circles/handlers';
import { consultationsHandlers } from './consultations/handlers';
import { featuredHandlers } from './featured/handlers';
import { customAcademyHandlers } from './customAcademies/handlers';
import { feedbackHandlers } from './feedback/handlers';
import { feedHandlers } from './feeds/handlers';
import { postHandlers } from './feeds/postHandlers';
import { reactionHandlers } from './feeds/reactionHandlers';
import { groupHandlers } from './groups/handlers';
import { moderationHandlers } from './groups/moderationHandlers';
import { type Handlers, type MemberAsker, type OperationName, Refusal } from './handlers';
import { learningHandlers } from './learning/handlers';
import { learningCentreHandlers } from './learning/centreHandlers';
import { lookupHandlers } from './lookups/handlers';
import { medicalEnglishHandlers } from './medicalEnglish/handlers';
import { medicalEventHandlers } from './medicalEvents/handlers';
import { medicinesHandlers } from './medicines/handlers';
import { meetupHandlers } from './meetups/handlers';
import { notificationHandlers } from './notifications/handlers';
import { applicationHandlers } from './opportunities/applicationHandlers';
import { applyHandlers } from './opportunities/applyHandlers';
import { opportunityHandlers } from './opportunities/handlers';
import { postingHandlers } from './opportunities/postingHandlers';
import { patientsHandlers } from './patients/handlers';
import { medicalRecordHandlers } from './patients/medicalRecords';
import { painLogHandlers } from './patients/painLogs';
import { followHandlers } from './people/followHandlers';
import { friendHandlers } from './people/friendHandlers';
import { peopleHandlers } from './people/handlers';
import { colleagueHandlers } from './people/colleagueHandlers';
import { invitationHandlers } from './people/invitations';
import { pointsHandlers } from './points/handlers';
import { diagnosisHandlers } from './practice/diagnosisHandlers';
import { practiceHandlers } from './practice/handlers';
import { prescriptionsHandlers } from './prescriptions/handlers';
import { baseInfoHandlers } from './profile/baseInfoHandlers';
import { paperHandlers } from './profile/paperHandlers';
import { inOneWrite } from './records';
import { referenceHandlers } from './reference/handlers';
import { searchHandlers } from './search/handlers';
import { storageHandlers } from './storage/handlers';
import { surveysHandlers } from './surveys/handlers';
import { tagHandlers } from './tags/handlers';

/**
 * If two areas had a handler of the same name, the later spread would win without a warning.
 */
const handlers: Handlers = {
  ...accountHandlers,
  ...feedHandlers,
  ...postHandlers,
  ...reactionHandlers,
  ...circleHandlers,
  ...tagHandlers,
  ...featuredHandlers,
  ...searchHandlers,
  ...peopleHandlers,
  ...colleagueHandlers,
  ...invitationHandlers,
  ...friendHandlers,
  ...followHandlers,
  ...groupHandlers,
  ...moderationHandlers,
  ...lookupHandlers,
  ...bookmarkHandlers,
  ...notificationHandlers,
  ...academyHandlers,
  ...customAcademyHandlers,
  ...meetupHandlers,
  ...medicalEventHandlers,
  ...opportunityHandlers,
  ...postingHandlers,
  ...applicationHandlers,
  ...applyHandlers,
  ...medicalEnglishHandlers,
  ...storageHandlers,
  ...feedbackHandlers,
  ...chatHandlers,
  ...consultationsHandlers,
  ...learningHandlers,
  ...learningCentreHandlers,
  ...referenceHandlers,
  ...medicinesHandlers,
  ...patientsHandlers,
  ...painLogHandlers,
  ...medicalRecordHandlers,
  ...pointsHandlers,
  ...practiceHandlers,
  ...diagnosisHandlers,
  ...baseInfoHandlers,
  ...paperHandlers,
  ...prescriptionsHandlers,
  ...surveysHandlers,
};

/**
 * One map holds handlers with different parameters, so their own types are given up here.
 */
type Answer = (params: unknown, asker: MemberAsker) => unknown;
interface Operation {
  name: OperationName;
  /**
   * True if the operation may be asked without an account.
   */
  isOpen: boolean;
  /**
   * Absent while no handler is registered under the name. `answerTo` then says so in its reply.
   */
  answer?: Answer;
}

/** Some endpoints have two operation names. The handler may be registered under either. */
const operations = new Map<string, Operation>();
for (const [name, { method, path }] of Object.entries(endpoints) as [
  OperationName,
  { method: string; path: string },
][]) {
  const known = operations.get(`${method} ${path}`);
  // The first name with a handler keeps the entry, and later names for the same method and path
  // are passed over.
  if (known?.answer) continue;
  // Openness is inherited from an earlier name that had no handler. If A is listed as open but has
  // no handler, and B has one but is not listed, the entry becomes B and stays open.
  const isOpen = openOperations.includes(name) || Boolean(known?.isOpen);
  operations.set(`${method} ${path}`, { name, isOpen, answer: handlers[name] as Answer | undefined });
}

interface Question {
  method: string;
  path: string;
  params: unknown;
  token?: string;
  language: 'en' | 'zh';
  host: string;
}

/** The server's reply to one operation: a payload, or an error in its place. */
export function answerTo({ method, path, params, token, language, host }: Question) {
  const operation = operations.get(`${method} ${path}`);
  if (!operation) return { error: `There is no operation ${method} ${path}` };
  const account = accountOf(token);
  // This comes before the check for a missing handler, so somebody without an account learns only
  // that the token is not valid.
  if (!account && !operation.isOpen) return { error: ERROR_MESSAGE.invalidUserToken };
  if (!operation.answer) return { error: `The local server does not answer ${operation.name} yet` };
  try {
    // On an open operation `account` may be `undefined` in spite of the cast, so handlers listed
    // in `openOperations` must not rely on it.
    const asker = { token, account, language, host } as MemberAsker;
    // A handler that returns nothing yields `null`, because JSON would drop a key whose value is
    // `undefined`; `false` and 0 pass unchanged. Nothing is awaited here, so the `catch` would not
    // see the rejection of a promise that a handler returned.
    return { data: inOneWrite(() => operation.answer!(params, asker)) ?? null };
  } catch (error) {
    // A refusal is an expected answer, given in the asker's language and not logged. Anything else
    // thrown is logged, and the reply names the operation.
    if (error instanceof Refusal) return { error: language === 'zh' ? error.chinese : error.message };
    console.error(operation.name, error);
    return { error: `${operation.name} failed: ${error}` };
  }
}
