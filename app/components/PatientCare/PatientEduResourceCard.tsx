/*
 * Draws one article as a row with its cover. A press on the row opens the detail scene, while the
 * send action hands the article's FeedItemId to the onSend of the list.
 */
import { memo } from 'react';
import { openScene } from '../../navigations/navigation';
import type { EduArticle } from '../../state/patientCare/eduResources';
import type { EducationTarget } from '../../state/patientCare/sceneParams';
import { CoverImage } from '../FeedCard/CoverImage';
import { EduResourceRow } from './EduResourceRow';

interface Props {
  article: EduArticle;
  index: number;
  /**
   * Spread into the params of the detail scene, so that it gets the same chat or studio origin as
   * this list.
   */
  target: EducationTarget;
  onSend: (FeedItemId: string) => void;
}

/** An article for patients. */
export const PatientEduResourceCard = memo(function PatientEduResourceCard(props: Props) {
  const { article, index, target, onSend } = props;
  const { FeedItemId, Title } = article;
  return (
    <EduResourceRow
      id={FeedItemId}
      title={Title}
      isFirst={index === 0}
      onPress={() => openScene('feedItemDetail', { FeedItemId, isFromPatientEdu: true, ...target })}
      onSend={() => onSend(FeedItemId)}
    >
      <CoverImage item={article} />
    </EduResourceRow>
  );
});
