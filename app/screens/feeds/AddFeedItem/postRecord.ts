import { urlShorten } from './urlShorten';
import { hostOf } from '../../../components/UrlPreview/linkSites';
import { OSS_TYPE } from '../../../services/constants/uploads';
import { getPictureFileNames } from '../../../services/uploads/folders';
import type { NewPost, PostPicture, SentPost } from '../../../state/feeds/actions';
import { FeedArea } from '../../../state/feeds/feedEnums';
import type { LinkPreview } from '../../../state/feeds/feedItem';
import type { TagLabel } from '../../../state/tag/tagRecords';
import type { PickedFile } from '../../../utils/pickedFile';
import { showRootToast } from '../../../utils/rootToast';

/** A post that is being written, as far as it outlives the end of the application. */
export interface WrittenPost {
  text: string;
  url: string;
  tags: TagLabel[];
  /** Missing if nobody knows for whom the post was written. The member then has to choose. */
  area?: FeedArea;
}

export interface Draft extends Omit<WrittenPost, 'text'> {
  postText: string;
  pictures: readonly PickedFile[];
  /** What the link leads to; missing until it is known. */
  preview?: LinkPreview;
  /** The institution in whose name the member posts. */
  repGroupId?: string;
}

const SHORTENING_TIME = 5000;

/** Pictures are stored by the day on which they were sent, as it is in Greenwich. */
const dateBucketOf = (time: Date) => [time.getUTCFullYear(), time.getUTCMonth() + 1, time.getUTCDate()].join('-');

/** The text with the link made short. A service that fails or takes too long leaves it as it is. */
export async function withShortLink(text: string, url: string) {
  if (!url || !text.includes(url)) return text;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const patience = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('No short link in time')), SHORTENING_TIME);
  });
  try {
    const short = await Promise.race([urlShorten.getShortUrl({ url, site: hostOf(url) }), patience]);
    return text.replace(url, () => short);
  } catch (error) {
    showRootToast(error);
    return text;
  } finally {
    clearTimeout(timer);
  }
}

/** What is sent for a draft. `folder` is the member's own among the pictures. */
export function toPost(draft: Draft, folder: string | null, now = new Date()): SentPost {
  const { postText, pictures, url, preview, tags, area, repGroupId } = draft;
  const data: NewPost = {
    Content: postText,
    GroupWidePost: area === FeedArea.topNews,
    IsRestrictedToInstitution: area && area === FeedArea.member,
    Tags: tags,
    ...(repGroupId && { RepGroupId: repGroupId }),
  };
  if (pictures.length) {
    const DateBucket = dateBucketOf(now);
    const images = getPictureFileNames(pictures, OSS_TYPE.Feed, `${folder}/${DateBucket}/`);
    return { images, data: { ...data, DateBucket, PictureFileNames: images.map(({ fileName }) => fileName) } };
  }
  if (!url) return { data };
  return {
    data: {
      ...data,
      Url: url,
      UrlPreviewTitle: preview?.title,
      UrlPreviewDescription: preview?.description,
      UrlPreviewImage: preview?.image,
    },
  };
}

/** The bytes that the upload progress is measured against. */
export const sizeOf = (pictures: readonly PickedFile[]) => pictures.reduce((sum, { size = 0 }) => sum + size, 0) * 1.01;

const contentOf = ({ images, data }: SentPost) =>
  JSON.stringify([{ ...data, PictureFileNames: undefined, DateBucket: undefined }, images?.map(({ path }) => path)]);

/** Nothing was changed since the post failed. */
export const isRepeated = (failed: SentPost, next: SentPost) => contentOf(failed) === contentOf(next);

/** A picture of a failed post as it was picked. */
export const asPicked = ({ path, filename, mime, size }: PostPicture): PickedFile => ({ path, filename, mime, size });

function areaOf({ GroupWidePost, IsRestrictedToInstitution }: NewPost) {
  if (GroupWidePost) return FeedArea.topNews;
  if (IsRestrictedToInstitution === undefined) return undefined;
  return IsRestrictedToInstitution ? FeedArea.member : FeedArea.public;
}

/** A failed post as its author goes on with it, or an empty one. */
export function writtenIn(failed: SentPost | undefined, repGroupId: string): WrittenPost {
  if (!failed) return { text: '', url: '', tags: [], area: FeedArea.public };
  const { Content, Url = '', Tags = [], RepGroupId = '' } = failed.data;
  // What was for the members of an institution must neither go to those of another one nor to everybody.
  return { text: Content, url: Url, tags: Tags, area: RepGroupId === repGroupId ? areaOf(failed.data) : undefined };
}
