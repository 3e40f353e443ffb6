import { readdirSync, readFileSync } from 'fs';
import { join } from 'path';
import { EventPictures } from './eventPictures';
import { FeedGuidePictures, TallFeedGuidePictures } from './guidePictures';
import { Images, type Picture } from './images';
import { DefaultAvatars, Pictures } from './morePictures';
import { OpportunityPictures } from './opportunityPictures';

type Entry = Picture | { readonly [key: string]: Entry } | readonly Entry[];

const FOLDER = join(__dirname, 'pictures');
const drawn = readdirSync(FOLDER, { recursive: true, encoding: 'utf8' }).filter((name) => /\.(svg|webp)$/.test(name));

/** Every file that an entry shows, as the test's asset stand-ins name it. */
const filesOf = (entry: Entry): string[] => {
  const { testUri } = entry as unknown as { testUri?: string };
  return testUri ? [testUri] : Object.values(entry).flatMap((part) => (typeof part === 'object' ? filesOf(part) : []));
};

test('entries of several pictures have all of them', () => {
  for (const pictures of Object.values(Images.tab)) expect(pictures).toHaveLength(2);
  const { meetup, word, point } = Images;
  const byLanguage = [
    meetup.featured_recap,
    meetup.featured_recap_feed,
    word.quiz_banner,
    point.point_gift_store,
    point.point_gift_store_gif,
  ];
  for (const entry of byLanguage) expect(Object.keys(entry).sort()).toEqual(['en', 'zh']);
  for (const entry of [word.default, word.white, word.feed]) {
    expect(Object.keys(entry)).toEqual(['init', 'playing', 'done']);
  }
  for (const avatars of Object.values(DefaultAvatars)) expect(new Set(avatars).size).toBe(10);
});

test('keys that stand for the same picture share it', () => {
  const { tab, nav, feed, common, video, word, patientCare } = Images;
  const shared = [
    [tab.message_customer_light, tab.message_public_light],
    [tab.uptodate_customer_light, tab.uptodate_public_light],
    [tab.academy_customer_light, tab.academy_public_light],
    [tab.profile_customer_light, tab.profile_public_light],
    [tab.studio_public_light, tab.residency_public_light],
    [tab.studio_public_dark, tab.residency_public_dark],
    [feed.searchIcon, nav.searchIcon],
    [feed.dark_searchIcon, nav.searchIcon_white],
    [feed.home_icon_share, nav.share],
    [common.nav_back, nav.back],
    [common.nav_white_back, nav.nav_white_back],
    [common.close, nav.close],
    [common.event_share, nav.white_share],
    [feed.dark_liked, feed.liked],
    [feed.add_post_dark, feed.add_post],
    [video.live_video_upcoming, patientCare.consultation_pending],
    [word.banner_default, word.audio_word_big],
  ];
  for (const [one, other] of shared) expect(one).toBe(other);
});

test('every drawn picture is used', () => {
  const used = new Set(
    filesOf({
      Images,
      Pictures,
      DefaultAvatars,
      OpportunityPictures,
      EventPictures,
      FeedGuidePictures,
      TallFeedGuidePictures,
    }).map((uri) => uri.split('/theme/pictures/')[1]),
  );
  expect(drawn.filter((name) => !used.has(name))).toEqual([]);
});

test('drawn pictures are plain enough for the SVG engines of phones', () => {
  const root =
    /^<svg xmlns="http:\/\/www\.w3\.org\/2000\/svg" width="[\d.]+" height="[\d.]+" viewBox="[-\d. ]+"( preserveAspectRatio="none")?>/;
  const beyondThem =
    /<(script|style|filter|mask|image|use|text|foreignObject|animate|set)|\s(class|style|href|on\w+)=|currentColor|NaN|undefined/;
  const files = drawn.filter((name) => name.endsWith('.svg'));
  const faulty = files.filter((name) => {
    const svg = readFileSync(join(FOLDER, name), 'utf8');
    return !root.test(svg) || beyondThem.test(svg);
  });
  expect(faulty).toEqual([]);
});

test('icons name a colour, which Android needs to tint them', () => {
  const icon = readFileSync(require.resolve('lucide-static/icons/history.svg' as string), 'utf8');
  expect(icon).toContain('stroke="#000"');
});
