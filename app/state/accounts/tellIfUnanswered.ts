import { isDecided, type RequestError } from '../../services/api/http';
import { failAwaited } from '../../services/api/operations';
import { strings, type TextKey } from '../../services/translations';
import { ShownError } from '../../utils/shownError';

/** Handles the failure of a request. If no answer came, the member is told what that means for the code. */
export const tellIfUnanswered =
  (text: TextKey) =>
  (error: RequestError): never =>
    failAwaited(isDecided(error) ? error : new ShownError(strings(text)));
