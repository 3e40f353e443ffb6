/*
 * Builds the function that renders a row of a material list. The kind of list decides the page
 * name for the statistics, while the card is chosen by the shape of the row itself. All rows share
 * the sending functions of one useSendToPatients call.
 */
import { useCallback, useMemo } from 'react';
import { useLanguage } from '../../context/useLanguage';
import { EVENT_DIALOG_DATA } from '../../services/constants/analyticsLabels';
import { FEATURED } from '../../services/constants/featured';
import type { EduArticle, EduVideo } from '../../state/patientCare/eduResources';
import type { EducationTarget, SearchEduResourceParams } from '../../state/patientCare/sceneParams';
import { useNewest } from '../../utils/useNewest';
import { PatientEduResourceCard } from './PatientEduResourceCard';
import { PatientEduVideoCard } from './PatientEduVideoCard';
import { useSendToPatients } from './useSendToPatients';

/** Which kind of material a list has. */
export type EduKind = SearchEduResourceParams['code'];
export type EduResource = EduArticle | EduVideo;

const { Page } = EVENT_DIALOG_DATA;
export const isVideoKind = (code: EduKind) => code === FEATURED.PatientCourseCategory;

/**
 * An article is recognised by having a FeedItemId, otherwise the row is a video with a kqvId. The
 * rendering below makes the same distinction.
 */
export const eduKeyOf = (row: EduResource) => ('FeedItemId' in row ? row.FeedItemId : row.kqvId);

/** The rows of a list of material for patients, each of which can be sent from there. */
export function useEduRows(code: EduKind, { currentSessionId, isFromChronicStudio }: EducationTarget) {
  const language = useLanguage();
  // Rebuilt from its two fields, so a caller may pass a new object on each render without the
  // memoised cards being drawn again.
  const target = useMemo(() => ({ currentSessionId, isFromChronicStudio }), [currentSessionId, isFromChronicStudio]);
  const page = isVideoKind(code) ? Page.patientEduVideoList : Page.patientEduFeedList;
  const send = useSendToPatients(target, page);
  // useSendToPatients returns new functions on each render. The callbacks below reach them through
  // the ref, so they can keep their identity for the cards and still call the latest version.
  const newest = useNewest(send);
  const sendArticle = useCallback((id: string) => newest.current.sendArticle(id), [newest]);
  const sendCourse = useCallback((id: string) => newest.current.sendCourse(id), [newest]);

  return useCallback(
    ({ item, index }: { item: EduResource; index: number }) =>
      'FeedItemId' in item ? (
        <PatientEduResourceCard article={item} index={index} target={target} onSend={sendArticle} />
      ) : (
        <PatientEduVideoCard video={item} language={language} target={target} onSend={sendCourse} />
      ),
    [language, target, sendArticle, sendCourse],
  );
}
