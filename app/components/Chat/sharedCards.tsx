/*
 * Turns a record shared into a chat into what its card shows: a title, lines of text and a
 * picture. `sharedCard` picks the builder for the message's type from `cards`, and the builder
 * takes the texts in the reader's language. Builders are plain functions and may not call hooks,
 * so a picture that needs state, as a post's does, is a component that the builder only refers to.
 * Posts and articles keep their fields on the message itself; the other builders read a nested
 * record and return undefined without it.
 */
import { type ReactElement, useState } from 'react';
import { config } from '../../services/config';
import type { Language } from '../../services/constants/locale';
import { strings } from '../../services/translations';
import { getObjProperty, inEitherLanguage } from '../../services/translations/byLanguage';
import { BROAD_CAST_TYPE } from '../../state/academy/courseTypes';
import type { ChatMessageRecord } from '../../state/chat/chatRecords';
import { MessageType } from '../../state/messages/messageTypes';
import type { SharedCard } from '../../state/shares';
import { createStyles } from '../../theme/styleSheet';
import { getAddress } from '../Address';
import { getUserDescText } from '../Connection/memberTexts';
import { CourseLogo } from '../Course/CourseLogo';
import { InstitutionLogo } from '../InstitutionLogo';
import { Picture } from '../Picture/Picture';
import { course, medWordTitle, meetupDescription } from '../ShareAction/shareTexts';
import { UserAvatar } from '../UserAvatar';
import { postPicture } from '../../utils/postPicture';

interface Line {
  /**
   * A line without text is left out when the card is drawn, so builders need not filter their
   * lines.
   */
  text?: string;
  /** Without a number the text is shown whole. */
  lines?: number;
  isPale?: boolean;
}
interface Card {
  title?: string;
  /**
   * `ShareMessage` allows two lines when this is absent.
   */
  titleLines?: number;
  description: Line[];
  picture?: ReactElement;
}
interface Shared {
  message: ChatMessageRecord;
  language: Language;
  /** The reader's institution. */
  groupId?: string;
}

/**
 * Folder and name are joined as they stand, so the folder has to end with its slash. Without a
 * name the share icon becomes the picture itself; with one it fills the place until the picture
 * has loaded.
 */
const cover = (folder: string, name?: string | null, onError?: () => void) => (
  <Picture
    source={name ? folder + name : config.shareHalvoraIcon}
    placeholder={config.shareHalvoraIcon}
    placeholderContentFit="cover"
    contentFit="cover"
    onError={onError}
    style={styles.picture}
  />
);

/**
 * A post's picture lies in the folder of its author's institution, which the message does not name. The institution of
 * whoever shared the post is tried first, then the reader's.
 */
function PostPicture({ message: { image, dateBucket, user }, groupId }: Omit<Shared, 'language'>) {
  // Goes from false to true at the first failed load and never back, so each picture has one
  // second try.
  const [isElsewhere, setElsewhere] = useState(false);
  // With a sharer from `lins` and a reader from `readers`, `lins` is used first and `readers`
  // after an error. If the sharer's institution is unknown, the reader's is used from the start.
  const GroupId = isElsewhere ? groupId : (user?.CurrentGroupId ?? groupId);
  // `postPicture` supplies only the folder and `cover` adds the file name, so a post without an
  // image gets the share icon. If the second address fails too, the state is already true and
  // React has nothing to redraw, so the errors cannot go round in a loop.
  return cover(postPicture({ GroupId, DateBucket: dateBucket }, ''), image, () => setElsewhere(true));
}
/**
 * The key ties the state to one message. Were the element reused for another message, that one
 * would otherwise start at the second address.
 */
const sharedPicture = ({ message, groupId }: Shared) => (
  <PostPicture key={message._id} message={message} groupId={groupId} />
);

/**
 * A function, because a constant would be fixed when the module loads, before the translations
 * need be ready.
 */
const appName = () => strings('control.app_name');

/**
 * An academy or a topic, which the application itself presents. Its picture can have words in it, so it is never that of
 * the other language.
 */
const ownPage = (name: string, text: string, picture: string): Card => ({
  title: `${appName()}｜${name}`,
  description: [{ text: text || appName(), lines: 2 }],
  picture: cover(config.staticAcademyIcon, picture),
});

/**
 * The text of a post fills the place of the title, and the two names stand below it, the second
 * one paler.
 */
function post(shared: Shared): Card {
  const { message, language } = shared;
  return {
    title: inEitherLanguage(message.text, language),
    description: [
      { text: inEitherLanguage(message.EADisplayName, language), lines: 1 },
      { text: inEitherLanguage(message.EAAffiliationName, language), lines: 1, isPale: true },
    ],
    picture: sharedPicture(shared),
  };
}

/**
 * In the form `record && {…}` a missing record passes through as undefined, which the card allows
 * for.
 */
const cards: Record<SharedCard, (shared: Shared) => Card | undefined> = {
  [MessageType.Post]: post,
  // An article has a title in `tlt`, which is shown as it is, so its text moves down into the
  // description.
  [MessageType.Article]: (shared) => ({
    title: shared.message.tlt,
    description: [{ text: inEitherLanguage(shared.message.text, shared.language), lines: 2 }],
    picture: sharedPicture(shared),
  }),
  [MessageType.Profile]: ({ message: { SharedProfile: member }, language }) =>
    member && {
      title: inEitherLanguage(member.DisplayName, language),
      description: [{ text: getUserDescText(member, language), lines: 2 }],
      picture: (
        <UserAvatar
          avatar={member.UserId}
          avatarVersion={member.AvatarVersion}
          type={member.UserType}
          avatarStyle={styles.picture}
        />
      ),
    },
  [MessageType.Opportunity]: ({ message: { Opportunity: opportunity }, language }) => {
    if (!opportunity) return undefined;
    // The institution can be missing though the opportunity is there. The empty object then leaves
    // its fields undefined, and the card still has its title.
    const { Id, Name, LogoFilename, LogoVersion } = opportunity.Institution ?? {};
    return {
      title: inEitherLanguage(opportunity.Title, language),
      titleLines: 1,
      description: [{ text: inEitherLanguage(Name, language), lines: 2 }],
      picture: (
        <InstitutionLogo id={Id} logoFilename={LogoFilename} logoVersion={LogoVersion} logoStyle={styles.picture} />
      ),
    };
  },
  // There is no picture, so the texts take the whole width of the card.
  [MessageType.Guide]: ({ message: { Guide: guide }, language }) =>
    guide && {
      title: inEitherLanguage(guide.NewTitle, language),
      description: [{ text: inEitherLanguage(guide.NewSetter, language), lines: 2 }],
    },
  // A live course gets three lines of description, another kind is shown whole. The record is
  // called `shared` because `course` is the imported function that is called below.
  [MessageType.Course]: ({ message: { Course: shared }, language }) =>
    shared && {
      title: strings('academy.app_live') + inEitherLanguage(shared.Title, language),
      description: [
        {
          text: course(shared, language).description,
          lines: shared.BroadCastType === BROAD_CAST_TYPE.Live ? 3 : undefined,
        },
      ],
      picture: <CourseLogo PreviewFileName={shared.PreviewFileName} logoStyle={styles.picture} />,
    },
  // The record is itself the name in both languages, so it is passed on whole and not by a field.
  [MessageType.UpToDateSummary]: ({ message: { UtdSummary: summary }, language }) =>
    summary && {
      title: inEitherLanguage(summary, language),
      description: [{ text: appName(), lines: 2 }],
      picture: <CourseLogo logoStyle={styles.picture} />,
    },
  // The group's name is the first line of the description and there is no title. The id for the
  // logo comes from the message, not from the group record.
  [MessageType.Group]: ({ message: { SharedGroup: group, entityId }, language }) =>
    group && {
      description: [
        { text: inEitherLanguage(group.GroupName, language), lines: 2 },
        { text: getAddress({ data: group, language }), lines: 1, isPale: true },
      ],
      picture: (
        <InstitutionLogo
          disabled
          id={entityId}
          logoFilename={group.LogoFilename}
          logoVersion={group.LogoVersion}
          logoStyle={styles.picture}
        />
      ),
    },
  [MessageType.Meetup]: ({ message: { Meetup: meetup }, language }) =>
    meetup && {
      title: inEitherLanguage(meetup.Title, language),
      description: [{ text: meetupDescription(meetup, language), lines: 2 }],
      picture: cover(config.staticShare, 'meetup.png'),
    },
  // Only the title depends on the word; the line below it is the same for all words.
  [MessageType.MedWord]: ({ message: { MedWord: word } }) =>
    word && { title: medWordTitle(word), description: [{ text: strings('medWord.description'), lines: 2 }] },
  // The picture is read for exactly the reader's language. With `{ zh: 'headache.png' }` an
  // English reader gets no name here, and `cover` shows the share icon.
  [MessageType.Academy]: ({ message: { Academy: academy }, language }) => {
    const text = (value: unknown) => inEitherLanguage(value, language);
    return (
      academy && ownPage(text(academy.Name), text(academy.Description), getObjProperty(academy.ShareImage, language))
    );
  },
  [MessageType.Tag]: ({ message: { Tag: tag }, language }) => {
    const text = (value: unknown) => inEitherLanguage(value, language);
    // The `#` goes before the topic's name, after the application's: a topic named Migraine has a
    // title that ends in `｜#Migraine`.
    return tag && ownPage(`#${text(tag.Name)}`, text(tag.Description), getObjProperty(tag.IconFileNames, language));
  },
};

/** What the card of something shared shows; nothing when the message came without its record. */
export const sharedCard = (shared: Shared) => cards[shared.message.MessageType as SharedCard](shared);

/**
 * Beside a picture of this width the card has 140 points left for text: 224 less 24 of padding, 50
 * for the picture and a gap of 10.
 */
const styles = createStyles({ picture: { width: 50, height: 50, borderRadius: 4 } });
