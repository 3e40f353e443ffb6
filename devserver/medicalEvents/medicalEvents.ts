/*
 * The stored form of a medical event, holding both languages at once; the handlers pick one per
 * request.
 */
import type { NameByLanguage } from '../../app/services/translations/byLanguage';
import { collection } from '../records';

export interface StoredMedicalEvent {
  id: string;
  /** The day it happened, as YYYY-MM-DD. */
  date: string;
  title: NameByLanguage;
  text: NameByLanguage;
  file?: string;
}

export const medicalEvents = collection<StoredMedicalEvent>('medical-event');
