import { action, createRequestTypes } from '../requests';

export const NEW_APPLICANT_COMMENT = createRequestTypes<{ data: object }>('NEW_APPLICANT_COMMENT');

export const newApplicantComments = (data: object) => action(NEW_APPLICANT_COMMENT.REQUEST, { data });
