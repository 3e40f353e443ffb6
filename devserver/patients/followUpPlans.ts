/*
 * Keeps the templates of follow-up plans and the plans that put patients on them. A plan refers to
 * its template by id, and planRecord joins the two again, with articles and videos looked up at
 * that moment. startPlan is the way onto a plan: it stops the running one first, so a patient has
 * at most one. Stopped plans stay in the collection and still count among the patients of a
 * template.
 */
import { randomUUID } from 'node:crypto';
import { FOLLOW_UP_STATUS, type FollowUpStatus } from '../../app/state/patientCare/careEnums';
import type { FollowUpPlanEntry, FollowUpPlanTemplate } from '../../app/state/patientCare/followUpPlan';
import type { PatientFollowUpPlan } from '../../app/state/patientCare/patientRecords';
import { courses } from '../academy/lessons';
import type { Account } from '../accounts/accounts';
import { feedItems } from '../feeds/feedItems';
import { Refusal } from '../handlers';
import { collection } from '../records';

/**
 * Month decides how templateRecord groups an entry; Day is used for the grouping only when there
 * is no Month.
 */
interface StoredEntry extends FollowUpPlanEntry {
  Day: number;
  Month?: number;
}
interface StoredTemplate extends Pick<FollowUpPlanTemplate, 'Title' | 'TemplateCode'> {
  kqvId: string;
  entries: StoredEntry[];
}
export const planTemplates = collection<StoredTemplate>('plan-template');

export interface StoredPlan {
  id: string;
  doctorId: string;
  patientId: string;
  templateId: string;
  status: FollowUpStatus;
  /** In milliseconds since the epoch. */
  at: number;
  /** The part of it that is done, from 0 to 1. */
  completion: number;
}
export const plans = collection<StoredPlan>('patient-plan');

export const isRunning = ({ status }: StoredPlan) =>
  status === FOLLOW_UP_STATUS.Pending || status === FOLLOW_UP_STATUS.InProgress;

/** An entry with what is known of the article or video that it sends. */
function entryRecord({ Month: _month, ...entry }: StoredEntry): FollowUpPlanEntry {
  // An entry sends either an article or a course. If the one it names is gone, neither lookup
  // finds anything and the entry is returned without title or picture.
  const article = entry.EntityType === 'FeedItem' ? feedItems.get(entry.EntityId)?.content : undefined;
  const course = entry.EntityType === 'Course' ? courses.get(entry.EntityId)?.summary : undefined;
  const { Title, CoverImageFileName, GroupId, DateBucket } = article ?? {};
  const length = (course?.Files?.[0] as { Length?: number } | undefined)?.Length;
  // Month is left out of the single entry and appears on its group instead. An article has one
  // title, which is used for both languages, while a course brings its own by language.
  return {
    ...entry,
    ...(article && { Title: { en: Title, zh: Title }, CoverImageFileName, GroupId, DateBucket }),
    ...(course && { Title: course.Title, PreviewFileName: course.PreviewFileName, Length: length }),
  };
}

/** A doctor's patients who are or were on a template, each with the latest plan, the newest first. */
export function patientsOn(doctorId: string, templateId: string | undefined) {
  // The map keeps the order of insertion, so walking the plans from new to old gives both the
  // latest plan and the right order. With plans of patient A at 100 and 300 and of B at 200, the
  // result is A with 300, then B with 200.
  const latest = new Map<string, StoredPlan>();
  const found = plans.filter((plan) => plan.templateId === templateId && plan.doctorId === doctorId);
  // The sort is stable, so reversing first lets the later of two plans in the collection win when
  // both have the same time.
  for (const plan of found.reverse().sort((one, other) => other.at - one.at)) {
    if (!latest.has(plan.patientId)) latest.set(plan.patientId, plan);
  }
  return latest;
}

export function templateRecord(doctorId: string, { entries, ...template }: StoredTemplate): FollowUpPlanTemplate {
  // Counts patients, not plans: somebody who was put on the template twice is one user. Zero is
  // left out of the record.
  const users = patientsOn(doctorId, template.kqvId).size;
  const periods = new Map<string, StoredEntry[]>();
  for (const entry of entries) {
    // The space keeps months and days apart: month 7 gives "7 " and day 7 gives " 7", so they do
    // not fall into one group.
    const period = `${entry.Month ?? ''} ${entry.Month ? '' : entry.Day}`;
    // A group is created with its first entry and is therefore not empty, which the use of
    // group[0] below relies on.
    periods.set(period, [...(periods.get(period) ?? []), entry]);
  }
  return {
    ...template,
    UserCount: users || undefined,
    PlanItems: entries.map(entryRecord),
    PlantItemsByDays: [...periods.values()].map((group) => ({
      Day: group[0].Day,
      Month: group[0].Month,
      PlanItems: group.map(entryRecord),
    })),
  };
}

export function theTemplate(id: string | undefined) {
  const template = planTemplates.get(id);
  if (!template) throw new Refusal('This follow-up plan does not exist any more.', '这个随访计划已不存在。');
  return template;
}

/** The plan of a patient, for the doctor who looks after it. */
export function planFor({ id }: Account, planId: string | undefined) {
  const plan = plans.get(planId);
  // A plan that does not exist and one of another doctor get the same answer, so the refusal does
  // not tell which it was.
  if (plan?.doctorId !== id)
    throw new Refusal('This follow-up plan does not exist any more.', '这个随访计划已不存在。');
  return plan;
}

export const planRecord = ({ id, doctorId, templateId, status }: StoredPlan): PatientFollowUpPlan => ({
  kqvId: id,
  Status: status,
  Template: templateRecord(doctorId, theTemplate(templateId)),
});

/**
 * Looks across all doctors, so startPlan also stops a plan that another doctor began.
 */
export const runningPlanOf = (patientId: string) =>
  plans.find((plan) => plan.patientId === patientId && isRunning(plan));

export const stopPlan = ({ id }: StoredPlan) => plans.change(id, { status: FOLLOW_UP_STATUS.Stopped });

/** Puts a patient on a plan; nobody follows two at a time. */
export function startPlan(doctorId: string, patientId: string, templateId: string) {
  // Called for its refusal, before anything changes: with an unknown template the patient keeps
  // the running plan.
  theTemplate(templateId);
  const earlier = runningPlanOf(patientId);
  if (earlier) stopPlan(earlier);
  const id = randomUUID();
  return plans.put(id, {
    id,
    doctorId,
    patientId,
    templateId,
    status: FOLLOW_UP_STATUS.InProgress,
    at: Date.now(),
    completion: 0,
  });
}
