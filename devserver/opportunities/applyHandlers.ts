/*
 * Takes in applications and declarations of interest. An application is checked, stored, given its
 * note as first comment, and then announced to the posters through tell. That order matters,
 * because tell reads the stored application again to raise its count.
 */
import { randomUUID } from 'node:crypto';
import { MESSAGE_TYPE } from '../../app/services/constants/push';
import type { IntentionForm } from '../../app/state/opportunity/application';
import { ApplyStatus } from '../../app/state/opportunity/opportunityTypes';
import { acting } from '../accounts/acting';
import { type Handlers, Refusal } from '../handlers';
import { nameOfMember } from '../people/members';
import { collection } from '../records';
import { addComment } from './applicationComments';
import { tell } from './applicationHandlers';
import { applications, postsFor, sentBy } from './applications';
import { canApply, theOpportunity } from './opportunities';

const intentions = collection<IntentionForm & { memberId: string; at: number }>('intention');

const fundSources = {
  Hospital: { en: 'My hospital', zh: '医院资助' },
  Government: { en: 'Public scholarship', zh: '公派项目' },
  Foundation: { en: 'Foundation or association', zh: '基金会或学会' },
  Own: { en: 'My own means', zh: '自费' },
};

/** Those who ask for an opportunity. */
export const applyHandlers: Handlers = {
  getFundSource: () => fundSources,
  submitApplication({ OpportunityId, Note }, asker) {
    const { id: applicantId } = acting(asker);
    const opportunity = theOpportunity(OpportunityId);
    // One application for each opportunity, whatever became of it: someone who was declined cannot
    // apply again.
    if (sentBy(applicantId).some(({ opportunityId }) => opportunityId === OpportunityId))
      throw new Refusal('You have applied for this opportunity already.', '您已申请过该机会。');
    // Refused when it is not published, when its places are taken, or when the asker is one of its
    // posters and would have to answer themselves.
    if (!canApply(opportunity) || postsFor(applicantId, OpportunityId))
      throw new Refusal('You cannot apply for this opportunity.', '该机会目前无法申请。');
    const id = randomUUID();
    const application = applications.put(id, {
      id,
      opportunityId: OpportunityId,
      applicantId,
      status: ApplyStatus.New,
      at: Date.now(),
      unread: { applicant: 0, poster: 0 },
    });
    // A note of blanks alone leaves no comment.
    if (Note?.trim()) addComment(id, applicantId, Note.trim());
    const name = nameOfMember(applicantId);
    tell(application, 'applicant', MESSAGE_TYPE.APPLICATION_SUBMITTED, ({ en, zh }) => ({
      en: `${name?.en} has applied: ${en}`,
      zh: `${name?.zh}提交了申请：${zh}`,
    }));
    return { ApplicationId: id };
  },
  submitIntention(form, asker) {
    const { id: memberId } = acting(asker);
    intentions.put(randomUUID(), { ...form, memberId, at: Date.now() });
  },
};
