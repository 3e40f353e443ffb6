/*
 * Builds the cards that stand for shared things in a chat. Apart from a picture, which comes with
 * its file name, a thing is looked up by its id and cut down to what its card shows. The result
 * pairs a message kind with content under the key that this kind uses. Nothing is stored here: the
 * callers put the card into a message. Feed items also need the member who shares, because their
 * lookup depends on both.
 */
import type { NameByLanguage } from '../../app/services/translations/byLanguage';
import type { MessageContent } from '../../app/state/chat/messageContent';
import type { SharedPicture } from '../../app/state/events/actions';
import { FeedEntityType } from '../../app/state/feeds/feedEnums';
import { MessageType } from '../../app/state/messages/messageTypes';
import { wholePercent } from '../../app/state/uptodate/percentile';
import type { Account } from '../accounts/accounts';
import { theAcademy } from '../customAcademies/academies';
import { sharedItemFor } from '../feeds/feedItems';
import { institutionSummary } from '../groups/institutions';
import { theSummary } from '../learning/summaries';
import { theMeetup } from '../meetups/meetups';
import { memberSummary, nameOfMember, summaryOf, theMember } from '../people/members';
import { thePreview } from '../previews';
import { tagRecord, theTag } from '../tags/tags';

/** Something as its card in a chat shows it. */
export interface Shared {
  /**
   * The types do not tie `kind` to `content`, so a function that returns a card has to keep the
   * two in step.
   */
  kind: MessageType;
  content: MessageContent;
}

const LONGEST_TEXT = 120;

export function sharedFeedItem(member: Account, id: string): Shared {
  const item = sharedItemFor(member, id);
  const { Title, ContentSummary, CoverImageFileName, PictureFileNames, DateBucket } = item.content;
  const isArticle = item.content.EntityType === FeedEntityType.Article;
  const author = summaryOf(item.memberId);
  // An institution takes precedence over the author. If there is one, the card shows its name and
  // no affiliation; otherwise it shows the author's name and affiliation.
  const institution = institutionSummary(item.institutionId);
  // The item's own text is preferred to the summary, and with neither the text is empty. Either is
  // cut off at 120 characters. Without a cover the first picture takes its place.
  return {
    kind: isArticle ? MessageType.Article : MessageType.Post,
    content: {
      entityId: id,
      tlt: Title,
      text: (item.text?.text ?? ContentSummary ?? '').slice(0, LONGEST_TEXT),
      image: CoverImageFileName ?? PictureFileNames?.[0],
      dateBucket: DateBucket,
      EADisplayName: institution?.Name ?? author?.DisplayName,
      EAAffiliationName: institution ? undefined : author?.Affiliation?.Name,
    },
  };
}

export const sharedProfile = (id: string): Shared => ({
  kind: MessageType.Profile,
  content: { entityId: id, SharedProfile: memberSummary(theMember(id)) },
});

/**
 * Passes on three fields of the tag's record and leaves out the rest.
 */
export function sharedTag(id: string): Shared {
  const { Name, Description, IconFileNames } = tagRecord(theTag(id));
  return { kind: MessageType.Tag, content: { entityId: id, Tag: { Name, Description, IconFileNames } } };
}

/** The picture itself is among the chat's pictures already. */
export const sharedPicture = ({ PictureFileName }: SharedPicture): Shared => ({
  kind: MessageType.Medicine,
  content: { image: PictureFileName },
});

/**
 * A plain string serves for both languages: 'Knee' becomes 'Knee' in `en` and in `zh`. Names by
 * language and `undefined` pass through unchanged.
 */
const textOf = (text: string | NameByLanguage | undefined) =>
  typeof text === 'string' ? { en: text, zh: text } : text;

export const sharedCourse = (id: string): Shared => ({
  kind: MessageType.Course,
  content: { entityId: id, Course: thePreview('Course', id) },
});

/**
 * The card uses other field names than the preview, and expects names by language where the
 * preview may have a plain string.
 */
export function sharedGuide(id: string): Shared {
  const { Title, Setter } = thePreview('Guide', id);
  const Guide = { NewTitle: textOf(Title), NewSetter: textOf(Setter) };
  return { kind: MessageType.Guide, content: { entityId: id, Guide } };
}

export function sharedOpportunity(id: string): Shared {
  const { Title, Institution } = thePreview('Opportunity', id);
  return { kind: MessageType.Opportunity, content: { entityId: id, Opportunity: { Title, Institution } } };
}

export function sharedWord(id: string): Shared {
  const { Word, Translation } = thePreview('MedWord', id);
  return { kind: MessageType.MedWord, content: { entityId: id, MedWord: { Word, Translation } } };
}

/**
 * `Name` is renamed to `GroupName`; whatever else the preview holds goes along under its own name.
 */
export function sharedGroup(id: string): Shared {
  const { Name: GroupName, ...institution } = thePreview('Group', id);
  return { kind: MessageType.Group, content: { entityId: id, SharedGroup: { GroupName, ...institution } } };
}

export function sharedMeetup(id: string): Shared {
  const { titles, startsAt, Country, State, City } = theMeetup(id);
  const Meetup = { Title: titles, StartDate: startsAt, Country, State, City };
  return { kind: MessageType.Meetup, content: { entityId: id, Meetup } };
}

export function sharedAcademy(id: string): Shared {
  const { Name, Description, ShareImage } = theAcademy({ aId: id }).record;
  return { kind: MessageType.Academy, content: { entityId: id, Academy: { Name, Description, ShareImage } } };
}

/**
 * The sentence is finished here in both languages, so the card carries text and not the percentile
 * itself.
 */
export function sharedSummary(id: string): Shared {
  const { memberId, percentile } = theSummary(id);
  const { en, zh } = nameOfMember(memberId) ?? {};
  const percent = `${wholePercent(percentile)}%`;
  const UtdSummary = { en: `${en} has overtaken ${percent} of the colleagues`, zh: `${zh}已超越${percent}同行` };
  return { kind: MessageType.UpToDateSummary, content: { entityId: id, UtdSummary } };
}

/** An article among a doctor's resources for patients; its picture is named with its folders. */
export function sharedCareFeedItem(member: Account, id: string): Shared {
  // Looked up again besides the card, because the card does not carry the group's id that the path
  // needs.
  const { content } = sharedItemFor(member, id);
  const { tlt, text, image } = sharedFeedItem(member, id).content;
  // Missing folders are skipped: group `g1`, bucket `b2` and `a.jpg` give `g1/b2/a.jpg`, without a
  // group `b2/a.jpg`. Without a picture there is no path at all, rather than one that ends in a
  // folder.
  const path = image && [content.GroupId, content.DateBucket, image].filter(Boolean).join('/');
  // The title becomes the card's text; the item's text is used if there is no title.
  return { kind: MessageType.FeedItem, content: { entityId: id, text: tlt ?? text, image: path } };
}

export function sharedCareCourse(id: string): Shared {
  const { Title, PreviewFileName, Files = [] } = thePreview('Course', id);
  // Files without a length count as 0: lengths of 1200, none and 2525 give 3725. A course without
  // files has length 0.
  const Length = (Files as { Length?: number }[]).reduce((sum, file) => sum + (file.Length ?? 0), 0);
  return { kind: MessageType.CareCourse, content: { entityId: id, text: Title, image: PreviewFileName, Length } };
}
