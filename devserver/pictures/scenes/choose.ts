import { pick } from '../brush';
import * as body from './body';
import * as places from './places';
import * as things from './things';

/** The scene of each word; a word also stands for those that begin with it. */
const scenes: [words: string, body.Scene][] = [
  ['ultrasound probe injection', body.ultrasound],
  ['heart cardio ecg pressure stroke', body.heart],
  ['spine back disc lumbar neck', body.spine],
  ['joint knee shoulder arthritis bone', body.joint],
  ['lung breath asthma airway cough', body.lungs],
  ['nerve neuro brain migraine headache pain', body.nerves],
  ['cell tumor cancer oncology pathology', body.cells],
  ['xray film scan imaging chest', body.film],
  ['gene dna helix', body.helix],
  ['night sleep', places.night],
  ['ward bed recovery surgery', places.ward],
  ['lecture conference meeting talk congress', places.lecture],
  ['team colleague doctor', places.team],
  ['walk exercise sport park rehab', places.walk],
  ['food diet meal nutrition diabetes kitchen', places.kitchen],
  ['hospital campus fellowship', places.hospital],
  ['microscope laboratory research trial', things.microscope],
  ['chart data statistic report result', things.chart],
  ['medicine drug pill pharmacy opioid', things.medicine],
  ['phone online tele', things.phone],
  ['book study course exam english library', things.books],
  ['calendar day week schedule event', things.calendar],
  ['desk note write letter journal', things.desk],
  ['stethoscope clinic', things.stethoscope],
];
const general = [things.desk, things.stethoscope, places.hospital, places.team, places.ward, things.books, places.walk];

/** The scene that the words of a file's name ask for, the first word first, else one of those that fit anywhere. */
export function sceneOf(name: string): body.Scene {
  for (const word of name.toLowerCase().split(/[^a-z]+/)) {
    const found = scenes.find(([words]) => words.split(' ').some((beginning) => word.startsWith(beginning)));
    if (found) return found[1];
  }
  return pick(general, name);
}
