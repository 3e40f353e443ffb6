import { appearanceOf } from '../people/appearance';
import { bannerOf } from '../featured/spots';
import { drawBanner } from './banners';
import { drawCertificate } from './certificates';
import { numberOf, palettes, pick, picture } from './brush';
import {
  drawCard,
  drawExpertMark,
  drawGift,
  drawLogo,
  drawMark,
  drawMedal,
  drawProvince,
  drawTile,
  drawTopic,
  drawTopicGround,
} from './emblems';
import { drawRecordSheet, drawRegistrationCode } from './papers';
import { drawPortrait } from './portraits';
import { sceneOf } from './scenes/choose';
import { drawSignature } from './signatures';

/** Every other picture is mirrored, so that two of the same scene differ more. */
function drawScene(name: string) {
  const transform = numberOf(`${name} side`) % 2 ? 'translate(800 0) scale(-2 2)' : 'scale(2)';
  return picture(800, 600, `<g transform="${transform}">${sceneOf(name)(pick(palettes, name), name)}</g>`);
}

function drawBannerFile(file: string) {
  if (file.startsWith('icon-')) return drawTile(file);
  if (file === 'residency_tab_bg.png') return drawTopicGround('graduation-cap.png');
  if (file.startsWith('card-')) return drawCard(file);
  const { texts, width, height } = bannerOf(file);
  return drawBanner(file.replace(/\.(en|zh)\./, '.'), texts, width, height);
}

function drawIcon(file: string) {
  if (file.startsWith('kol')) return drawExpertMark(file);
  return file.includes('-ground') ? drawTopicGround(file.replace('-ground', '')) : drawTopic(file);
}

const drawMember = (file: string) => drawPortrait(file, appearanceOf(file.replace(/\.\w+$/, '')));

const folders: [folder: string, draw: (file: string) => string][] = [
  ['static/img/users/', drawMember],
  ['static/img/doctors/', drawMember],
  ['static/img/groups/image/', drawScene],
  ['static/img/groups/video/', drawScene],
  ['static/img/groups/', drawLogo],
  ['static/img/banner/', drawBannerFile],
  ['static/img/icon/', drawIcon],
  ['static/img/circle/', drawTopic],
  ['static/img/province/', drawProvince],
  ['static/img/badge/', drawMedal],
  ['static/img/store/', drawGift],
  ['static/img/share/', drawMark],
  ['static/img/signatures/', drawSignature],
  ['static/img/certificates/', drawCertificate],
  ['static/img/authExample/', drawCertificate],
  ['care/qrCode/', drawRegistrationCode],
  ['course/preview/', drawScene],
  ['patient/', drawRecordSheet],
];

/** The size that the storage would make of a picture, as "image/resize,w_200" asks for it. */
function resized(drawing: string, process: string) {
  const wanted = Number(/w_(\d+)/.exec(process)?.[1]);
  if (!wanted) return drawing;
  return drawing.replace(/width="(\d+)" height="(\d+)"/, (_size, width, height) => {
    return `width="${wanted}" height="${Math.round((wanted * Number(height)) / Number(width))}"`;
  });
}

/**
 * Stands in for a picture that nobody has uploaded: drawn from its name, and always the same for the same name. Where the
 * full size of a picture is missing, its small form is shown.
 */
export function drawPicture(key: string, process = '') {
  if (!/\.(jpe?g|png|webp|svg)$/i.test(key) || key.includes('_original.')) return undefined;
  const [folder, draw] = folders.find(([start]) => key.startsWith(start)) ?? ['', drawScene];
  return resized(draw(key.slice(folder.length)), process);
}
