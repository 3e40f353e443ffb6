/*
 * Composes a new post and hands it over for sending. The draft lives in useDraft, the controls
 * here change it through edit, and Composer draws the page around it. A press on post checks the
 * draft and the connection, asks for an area if none is set, shortens the link, builds the record,
 * closes the page and only then sends. Pictures and a link exclude each other: the button for one
 * kind is disabled while the other is attached.
 */
import { useRef } from 'react';
import { Keyboard, View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { LinkToolTip } from '../../../components/AddFeed/LinkToolTip';
import { TagView } from './TagView';
import { useCopiedLink } from '../../../components/AddFeed/useCopiedLink';
import { MedicalCaseCard } from '../../../components/FeedDetail/MedicalCaseCard';
import { usePictureChoice } from '../../../components/PicturePicker/usePictureChoice';
import type { TextInputHandle } from '../../../components/TextInput/TextInput';
import { UpdatePreviewPics } from '../../../components/UpdatePreviewPics';
import { UrlPreview } from '../../../components/UrlPreview/UrlPreview';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { withKeyboardStatus } from '../../../hoc/withKeyboardStatus';
import { openScene } from '../../../navigations/navigation';
import { useScene } from '../../../navigations/useScene';
import { ifIphoneX, isIOS } from '../../../platform/screen';
import { analytics } from '../../../services/analytics';
import { strings } from '../../../services/translations';
import { createPost } from '../../../state/feeds/actions';
import { FeedArea } from '../../../state/feeds/feedEnums';
import type { GroupDetail } from '../../../state/group/groupDetail';
import { GROUP_DETAIL_TYPE, GroupBusinessType } from '../../../state/group/groupConstants';
import type { RootState } from '../../../state/rootReducer';
import { ScreenMetrics } from '../../../theme/metrics';
import { createStyles } from '../../../theme/styleSheet';
import { useIsOpen } from '../../../utils/useIsOpen';
import { useUncoveredSending } from '../../../utils/useSending';
import { areaName, chooseArea } from './areas';
import { Composer } from './Composer';
import { isRepeated, sizeOf, toPost, withShortLink } from './postRecord';
import { previewOf } from './postPreview';
import { useConnectionCheck } from './useConnectionCheck';
import { useDraft } from './useDraft';

/**
 * Limits the picker and the preview, and disables the upload button once nine are held.
 */
const MOST_PICTURES = 9;
const FOCUS_DELAY = 500;
/**
 * Rounded down, so that three tiles never take more than the width less 47: a screen 390 wide
 * leaves 343, and 343 / 3 gives 114.
 */
const TILE = Math.floor((ScreenMetrics.screen.width - 47) / 3);

/** What stands at the foot of the page keeps clear of the phone's home bar, unless the keyboard lies there. */
const Foot = withKeyboardStatus<{ keyboardStatus: boolean; children: React.ReactNode }>(
  ({ keyboardStatus, children }) => <View style={!keyboardStatus && styles.aboveHomeBar}>{children}</View>,
);

interface Props {
  groupDetail?: Partial<GroupDetail>;
  /** Called when the failed post turns out to have arrived after all. */
  beginAnew: () => void;
}

/** A post of the member's own: a text with pictures or a link, tags, and who may see it. */
export function NewPost({ groupDetail, beginAnew }: Props) {
  useTheme();
  const language = useLanguage();
  const store = useStore<RootState>();
  const isOnline = useConnectionCheck();
  const uptodateEnabled = useSelector(({ auth }: RootState) => auth.uptodateEnabled);
  const permissions = useSelector(({ users }: RootState) => users.permissions);
  /** The institution in whose name the member posts: the one whose page the composer was opened from. */
  const repGroupId = groupDetail?.kqvId;
  // edit gathers the remaining functions of useDraft. beginAnew raises the key that AddFeedItem
  // gives this component, so React mounts it afresh and its local state starts over.
  const { draft, failed, text, offered, ...edit } = useDraft(repGroupId, beginAnew);
  const { pictures, url, preview, postText, area } = draft;
  const { copied, forget } = useCopiedLink(isIOS);
  const { close } = useScene();
  const field = useRef<TextInputHandle>(null);
  const isOpen = useIsOpen();

  const focus = () => field.current?.focus();
  const pictureChoice = usePictureChoice({
    imagesSource: pictures,
    maxFiles: MOST_PICTURES,
    isDisabledCompress: true,
    updateCertificate(_form, picked) {
      // Given as a function, so the picked pictures join those held at that moment, not the ones
      // from the render in which the picker was opened.
      edit.setPictures((held) => [...held, ...picked]);
      focus();
    },
  });
  // Pictures alone are not enough: some text is needed. With a link, the post also waits for the
  // preview that UrlPreview reports through setPreview, so text with a link still loading gives
  // false.
  const canPost = Boolean(postText) && (!url || Boolean(preview));
  // This permission both shows the area choice and adds topNews to it.
  const mayPostToAll = Boolean(permissions?.GroupWidePost);
  const choosesArea =
    mayPostToAll ||
    groupDetail?.BusinessType === GroupBusinessType.Association ||
    groupDetail?.Classification === GROUP_DETAIL_TYPE.OpenCustomer;

  // Public is offered in any case, member only when the page was opened from an institution with a
  // kqvId, topNews only with the permission. The field loses focus while the choice is open and
  // gets it back on closing.
  const selectArea = () => {
    field.current?.blur();
    chooseArea({
      areas: [FeedArea.public, ...(repGroupId ? [FeedArea.member] : []), ...(mayPostToAll ? [FeedArea.topNews] : [])],
      chosen: area,
      onChoose: edit.setArea,
      onClose: focus,
    });
  };

  const [post, isSending] = useUncoveredSending(async () => {
    if (!canPost || !isOnline()) return;
    // Choosing an area only sets it. The post is not sent by that, so the member has to press
    // again.
    if (!area) return selectArea();
    analytics.onEvent('num_tap_already_post');
    const Content = await withShortLink(postText, url);
    // A member who has left meanwhile has thought better of it.
    if (!isOpen.current) return;
    // Read after the wait, so the current group is that of now, while draft is still the one from
    // the moment of the press.
    const state = store.getState();
    const next = toPost({ ...draft, postText: Content }, state.users.CurrentGroupId);
    const own = previewOf(state, next.data, groupDetail);
    close();
    Keyboard.dismiss();
    // The pictures of an unchanged post keep their names. By these it is recognised if the first try did arrive.
    const { images, data } = failed && isRepeated(failed, next) ? failed : next;
    // Not awaited: the page is already closing, and the handler ends without waiting for the
    // reply.
    void edit.send(createPost(images, data, sizeOf(pictures), own));
  });

  const addPictures = () => {
    analytics.onEvent('num_tap_upload_feed_image');
    pictureChoice.offer();
  };
  const addLink = () => {
    analytics.onEvent('num_add_link');
    // The field may be gone when the timer fires; the optional call in focus then does nothing.
    const focusLater = () => void setTimeout(focus, FOCUS_DELAY);
    openScene('addFeedLink', {
      defaultUrl: url,
      inputFocus: focusLater,
      // The link scene hands its link back through this. The tip for a copied link is dropped,
      // since a link has now been chosen.
      getLinkUrl(link: string) {
        edit.setLink(link);
        forget();
        focusLater();
      },
    });
  };

  return (
    <Composer
      field={field}
      text={text}
      onChangeText={(typed) => {
        // Typing also drops the tip with the copied link, as does a touch beside the controls.
        edit.setText(typed);
        forget();
      }}
      canPost={canPost && !isSending}
      isSending={isSending}
      hasContent={Boolean(postText) || pictures.length > 0}
      onPost={post}
      onTouchBeside={forget}
      onLeave={edit.giveUp}
      above={
        draft.tags.length > 0 && (
          <MedicalCaseCard
            hasDelete
            data={draft.tags}
            language={language}
            containerStyle={styles.tags}
            deletePress={edit.removeTag}
          />
        )
      }
      footer={
        <Foot>
          {copied && (
            <LinkToolTip
              copied={copied}
              containerStyle={styles.tip}
              toolTipPress={(link) => {
                edit.setLink(link);
                forget();
              }}
            />
          )}
          <TagView
            language={language}
            uptodateEnabled={uptodateEnabled}
            defaultTags={offered}
            defaultTagsPress={edit.addTag}
            uploadPicture={addPictures}
            uploadIsDisable={Boolean(url) || pictures.length >= MOST_PICTURES}
            pressLinkIcon={addLink}
            linkIsDisable={pictures.length > 0}
            isShowAreaSelect={choosesArea || !area}
            areaSelectPress={selectArea}
            selectAreaTypeName={area ? areaName(area) : strings('feeds.feeds_area')}
          />
        </Foot>
      }
    >
      {url !== '' && (
        <View style={styles.attached}>
          <UrlPreview
            key={url}
            isShowDelete
            link={url}
            setData={edit.setPreview}
            deletePreview={() => edit.setLink('')}
          />
        </View>
      )}
      {!url && pictures.length > 0 && (
        <UpdatePreviewPics
          imagesSource={pictures}
          maxFiles={MOST_PICTURES}
          showNote={false}
          imageWidth={TILE}
          style={styles.attached}
          onPress={addPictures}
          deleteCertificate={(picture) => edit.setPictures((held) => held.filter(({ path }) => path !== picture.path))}
        />
      )}
    </Composer>
  );
}

const styles = createStyles({
  aboveHomeBar: { paddingBottom: ifIphoneX(34, 0) },
  tags: { marginTop: 20 },
  tip: { marginLeft: 44 },
  attached: { marginTop: 12, marginHorizontal: 16 },
});
