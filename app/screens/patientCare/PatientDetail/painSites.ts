import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { PainLogRecord } from '../../../state/patientCare/painLog';
import { Images } from '../../../theme/images';
import type { PictureSource } from '../../../components/Picture/Picture';

const WITHOUT_SITE = { en: 'No Pain', zh: '无疼痛' };
const HEAD = { en: 'Head', zh: '头痛' };

/** The parts of the body that have a picture, as the server names them. */
const SITE_PICTURES = [
  'Abdomen',
  'Arm',
  'Back',
  'Calf',
  'Chest',
  'Elbow',
  'Foot',
  'Forearm',
  'Hand',
  'Head',
  'Hip',
  'Knee',
  'Nates',
  'Neck',
  'Thigh',
  'Throat',
  'Waist',
] as const;

const pictureOf = (name: string): PictureSource | undefined => {
  const known = SITE_PICTURES.find((site) => site === name.replace(/\s/g, ''));
  return known && Images.patientCare[known];
};

/** What the row of a log says of where it hurt, and the picture beside it. */
export function describeSites(log: PainLogRecord, language: Language): { title: string; picture?: PictureSource } {
  if (log.HeadPainSites?.length) return { title: HEAD[language], picture: Images.patientCare.Head };
  const sites = (log.PainSites ?? []).flatMap(({ BodyMap }) => (BodyMap?.Name ? [BodyMap] : []));
  if (sites.length) {
    const ending = language === 'zh' ? '痛' : '';
    return {
      title: sites.map((site) => `${inEitherLanguage(site, language)}${ending}`).join('、'),
      picture: pictureOf(sites[0].Name!),
    };
  }
  // Who tells of pain without a site is not free of pain.
  return { title: log.OverallRating?.Rating ? strings('common.unknown') : WITHOUT_SITE[language] };
}
