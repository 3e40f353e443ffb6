import type { ComponentType } from 'react';
import type { CourseSummary } from './courseSummary';

/** What a course's page is opened with; it tells whoever opened it what it has read. */
export interface CourseDetailParams {
  cId: string;
  /** What the row knows that it is opened from: it stands there until all is read. */
  row?: CourseSummary;
  /** From the education of patients: the course can be sent to them. */
  isFromPatientEdu?: boolean;
  /** Sent to patients whom the member picks, and not into the open chat. */
  isFromChronicStudio?: boolean;
  /** The chat that the course is sent into. */
  currentSessionId?: string;
  /** No bar below the course. */
  disableSendToPatient?: boolean;
  hideBottom?: boolean;
  onPress?: (cId: string, ViewCount?: number) => void;
  /** The page closes. */
  setBlur?: () => void;
  updateCount?: (ViewCount: number) => void;
  updateSubscribe?: (SubscribeNumber: number) => void;
}

/** A document: by its address, or by its name in the folder of the guidelines' documents. */
export interface ShowPDFParams {
  title?: string;
  url?: string;
  pdf?: string;
  /** In bytes. */
  size?: number;
  /** A private file, which can be copied as an address and downloaded. */
  additionButton?: boolean;
  fileExt?: string;
  folderId?: string;
}

export interface ListByTagIdsParams {
  title?: string;
  /** Which list: "Course", "Article", "Guide", or "User" for the experts of an academy. */
  EntityType?: string;
  tagIds?: string[];
  /** The academy of the experts. */
  aId?: string;
  SortCol?: string;
}

/** An academy by its id, or by its kind. */
export interface CustomAcademyParams {
  aId?: string;
  type?: string;
  /** It is a tab, with nothing to go back to. */
  fromTab?: boolean;
}

/** A search over any list: the list is drawn with `props` and what is searched for as `searchTerm`. */
export interface AcademySearchListParams {
  listComponent?: ComponentType<never>;
  props?: object;
  defaultPlaceholder?: string;
  inputTestID?: string;
  btnTestID?: string;
}
