/*
 * Draws one friend request as a card of fixed size: a coloured band with a slanted edge, the
 * avatar over it, the name and description, an accept button and a cross to ignore. Pressing the
 * card itself opens the profile and passes the request along, so that screen has something to show
 * at once. Both answers go to the redux store, and the card keeps no record of them itself. The
 * avatar is looked up by `AvatarId`, or by `UserId` when that is empty; this prop stands after the
 * spread of `avatarOf`, so it wins over any `avatar` in there.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { SingleButton } from '../../../components/button/SingleButton';
import { UserDesc } from '../../../components/Connection/UserDesc';
import { Picture } from '../../../components/Picture/Picture';
import { holdsControls } from '../../../components/Pressable/holdsControls';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import { avatarOf, UserAvatar } from '../../../components/UserAvatar';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { accept, ignore } from '../../../state/connection/actions';
import type { FriendRequest } from '../../../state/connection/memberSummary';
import { ask } from '../../../state/requests';
import { Images } from '../../../theme/images';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import { useUncoveredSending } from '../../../utils/useSending';

/**
 * The size is fixed and exported, so it can be known without measuring a card.
 */
export const CARD_WIDTH = 300;
export const CARD_HEIGHT = 258;

/**
 * Both themes need at least one colour, since the index is taken modulo the length of the list.
 * The lists need not be equally long.
 */
const BANDS = {
  light: ['#F9C76E', '#7F81CF', '#2DB2D8', '#09B236', '#4E86F5'],
  dark: ['#F27448', '#23C2C1', '#2DB2D8', '#4A90E2', '#FFBA15'],
};

interface Props {
  /**
   * Carries two ids: `RequestId` names the request and goes with both answers, while `Id` names
   * the person and opens the profile.
   */
  request: FriendRequest;
  /**
   * Place among the cards, which picks the band colour. Index 7 with five colours gives 7 % 5 = 2,
   * the third one, so neighbouring cards differ.
   */
  index: number;
  language: Language;
}

/** Somebody who wants to be friends, with the answers to it. */
export const HeadCard = memo(function HeadCard({ request, index, language }: Props) {
  // Read through the hook, so the band changes its palette together with the theme.
  const bands = checkIsDark(useTheme()) ? BANDS.dark : BANDS.light;
  const dispatch = useDispatch();
  // The ignore request goes through `ask`, whose promise lets the sending hook follow it to its
  // end. Accepting is dispatched directly and needs the person's `Id` besides the `RequestId`.
  const [pressIgnore] = useUncoveredSending(() => ask(dispatch, ignore(request.RequestId)));
  return (
    <PressableOpacity
      {...holdsControls}
      testID={`friend_request_${request.Id}`}
      style={styles.card}
      onPress={() => openScene('friendDetail', { id: request.Id, user: request })}
    >
      <View style={[styles.band, { backgroundColor: bands[index % bands.length] }]}>
        <View style={styles.edge} />
      </View>
      <View style={styles.avatarBox}>
        <UserAvatar {...avatarOf(request)} avatar={request.AvatarId || request.UserId} avatarStyle={styles.avatar} />
      </View>
      <UserDesc
        data={request}
        language={language}
        numberOfLines={1}
        containerStyle={styles.texts}
        nameContainerStyle={styles.name}
        descStyle={styles.description}
      />
      <Text style={styles.note}>{strings('contact.accept_note')}</Text>
      <SingleButton
        testID={`accept_${request.Id}`}
        btnText={strings('contact.accept')}
        btnContainerStyle={styles.accept}
        onPressBtn={() => dispatch(accept(request.RequestId, request.Id))}
      />
      <PressableOpacity
        testID={`ignore_${request.Id}`}
        accessibilityLabel={strings('contact.ignore')}
        style={styles.close}
        onPress={() => void pressIgnore()}
      >
        <Picture source={Images.nav.close} tintColor={ThemeColors.white} style={styles.cross} />
      </PressableOpacity>
    </PressableOpacity>
  );
});

/**
 * The band is 100 high and the avatar reaches from 24 to 104, so it hangs just over the band. The
 * edge is a strip in the card's own colour, turned by 6 degrees: its top starts near the bottom of
 * the band on the left and climbs to about 30 points above it on the right. It juts out 20 points
 * on both sides so that turning it opens no gap, and `overflow` cuts off the rest. The cross is 20
 * wide inside a touch area of 44.
 */
const styles = createStyles({
  card: {
    alignItems: 'center',
    width: CARD_WIDTH,
    height: CARD_HEIGHT,
    overflow: 'hidden',
    borderRadius: 8,
    borderWidth: 0.5,
    borderColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  band: { position: 'absolute', top: 0, right: 0, left: 0, height: 100, overflow: 'hidden' },
  // The lower edge of the band runs aslant.
  edge: {
    position: 'absolute',
    right: -20,
    bottom: -32,
    left: -20,
    height: 46,
    transform: [{ rotate: '-6deg' }],
    backgroundColor: '$backgroundThirdColor',
  },
  avatarBox: { marginTop: 24 },
  avatar: { width: 80, height: 80, borderRadius: 40 },
  texts: { alignSelf: 'stretch', marginTop: 12, marginHorizontal: 20 },
  name: { justifyContent: 'center' },
  description: { textAlign: 'center' },
  note: { marginTop: 10, fontSize: 12, lineHeight: 17, color: '$grayDarkFont3' },
  accept: { width: 120, height: 34, marginTop: 14 },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
  },
  cross: { width: 20, height: 20 },
});
