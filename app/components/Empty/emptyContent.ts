import { EMPTY_TYPE, type EmptyType } from '../../services/constants/lists';
import { Country } from '../../services/constants/locale';
import { session } from '../../services/session';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import type { PictureSource } from '../Picture/Picture';

interface EmptyContent {
  title?: string;
  desc?: string;
  button?: string;
  image?: PictureSource;
}

const inChina = () => session.user.locale === Country.CN;

const contents: Record<EmptyType, () => EmptyContent> = {
  [EMPTY_TYPE.NoFriendSuggests]: () => ({
    title: strings('contact.no_friend'),
    desc: inChina() ? strings('contact.ch_click_tip') : strings('contact.usa_click_tip'),
    button: inChina() ? strings('contact.ch_no_friend_btn') : strings('contact.usa_no_friend_btn'),
  }),
  [EMPTY_TYPE.NoFriends]: () => ({
    title: strings('contact.no_contact'),
    desc: strings('contact.ch_click_tip'),
    button: strings('contact.ch_no_friend_btn'),
  }),
  [EMPTY_TYPE.NoContent]: () => ({ title: strings('feeds.no_content'), desc: strings('common.emptyText') }),
  [EMPTY_TYPE.NoRecent]: () => ({
    title: strings('colleagues.no_recent'),
    desc: strings('colleagues.no_recent_tip'),
    button: strings('colleagues.no_recent_btn'),
  }),
  [EMPTY_TYPE.NoModerator]: () => ({
    title: strings('group.addModerators'),
    desc: strings('group.addModeratorsTip'),
    button: strings('common.add'),
  }),
  [EMPTY_TYPE.NoInternet]: () => ({
    title: strings('common.notnetwork_header'),
    desc: strings('common.notnetwork_text'),
    button: strings('common.setInternet'),
  }),
  [EMPTY_TYPE.PageError]: () => ({
    title: strings('message.load_page_error'),
    desc: strings('message.load_page_error_tip'),
    button: strings('common.retry'),
  }),
  [EMPTY_TYPE.PDFError]: () => ({ title: strings('academy.pdf_empty') }),
  [EMPTY_TYPE.SubtitleError]: () => ({ title: strings('academy.subtitle_empty') }),
  [EMPTY_TYPE.NoResults]: () => ({ title: strings('feeds.global_no_result') }),
  [EMPTY_TYPE.NoData]: () => ({ title: strings('feeds.global_no_data') }),
  [EMPTY_TYPE.NoConsultation]: () => ({
    title: strings('patient.no_consultation'),
    image: Images.chronicPain.empty_my_consultations,
  }),
  [EMPTY_TYPE.NoPatient]: () => ({
    title: strings('patient.no_patient'),
    image: Images.chronicPain.empty_my_patients,
  }),
  [EMPTY_TYPE.NoPatientChat]: () => ({
    title: strings('patient.no_patient_chat'),
    image: Images.chronicPain.empty_patient_message,
  }),
  [EMPTY_TYPE.ContentDeleted]: () => ({}),
};

/** What an empty state says by itself, in the current language. */
export const emptyContent = (type?: EmptyType): EmptyContent => (type ? contents[type]() : {});
