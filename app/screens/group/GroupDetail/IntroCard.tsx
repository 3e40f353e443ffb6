/*
 * Presents an institution in brief and opens the sheet that holds its whole introduction. Whether
 * the sheet is open is state of this card: the "more" button sets it, and the sheet asks through
 * onPress for it to be cleared. The same group and language go to both, so card and sheet show the
 * same institution in the same language.
 */
import { useState } from 'react';
import { Text, View } from 'react-native';
import { getAddress } from '../../../components/Address';
import { InstitutionLogo } from '../../../components/InstitutionLogo';
import { PressableOpacity } from '../../../components/Pressable/PressableOpacity';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { GroupDetail } from '../../../state/group/groupDetail';
import { FontStyles } from '../../../theme/fonts';
import { ThemeColors } from '../../../theme/palette';
import { createStyles } from '../../../theme/styleSheet';
import { IntroSheet } from './IntroSheet';

interface Props {
  group: Partial<GroupDetail>;
  language: Language;
}

/** Who the institution is, on a card that reaches into the picture above it. */
export function IntroCard({ group, language }: Props) {
  const [isOpen, setOpen] = useState(false);
  // An empty introduction gives the placeholder text and no "more" button, so the sheet is then
  // never opened. With any text the button shows, even if four lines are enough for it.
  const intro = inEitherLanguage(group.Intro, language);
  // This test must match the one for the card's background below: pictures give dark text on
  // yellow, while a missing or empty ImageFiles gives white on grey. Changing one alone would put
  // white on yellow or dark on grey.
  const colour = group.ImageFiles?.length ? styles.dark : styles.light;
  return (
    <View style={[styles.card, group.ImageFiles?.length ? styles.yellow : styles.grey]}>
      <View style={styles.head}>
        <InstitutionLogo
          disabled
          id={group.kqvId}
          logoFilename={group.LogoFilename}
          logoVersion={group.LogoVersion}
          logoStyle={styles.logo}
        />
        <Text numberOfLines={1} style={[styles.place, colour]}>
          {getAddress({ data: group, language })}
        </Text>
      </View>
      <Text accessibilityRole="header" numberOfLines={4} style={[styles.name, colour]}>
        {inEitherLanguage(group.GroupName, language)}
      </Text>
      <Text selectable numberOfLines={4} style={[styles.intro, colour]}>
        {intro || strings('group.empty_intro')}
      </Text>
      {Boolean(intro) && (
        <PressableOpacity testID="group_intro_more" style={styles.more} onPress={() => setOpen(true)}>
          <Text style={[styles.moreText, colour]}>{`${strings('common.more')}...`}</Text>
        </PressableOpacity>
      )}
      <IntroSheet groupDetail={group} visible={isOpen} language={language} onPress={() => setOpen(false)} />
    </View>
  );
}

/**
 * The "more" button is 44 high but its margin of -16 takes part of that back, so it adds 28 to the
 * height of the card.
 */
const styles = createStyles({
  card: { padding: 16, paddingBottom: 20, borderTopRightRadius: 8 },
  grey: { backgroundColor: '#3B4350' },
  yellow: { backgroundColor: '#F8C94B' },
  light: { color: ThemeColors.white },
  dark: { color: '#2B2410' },
  head: { flexDirection: 'row', alignItems: 'center' },
  logo: { width: 48, height: 48 },
  place: { flex: 1, marginLeft: 12, fontSize: 13, lineHeight: 18 },
  name: { marginTop: 12, ...FontStyles.style.bold, fontSize: 20, lineHeight: 27 },
  intro: { marginTop: 8, fontSize: 14, lineHeight: 20 },
  // The touch area is taller than the line.
  more: { alignSelf: 'flex-start', justifyContent: 'center', height: 44, marginBottom: -16 },
  moreText: { ...FontStyles.style.bold, fontSize: 14 },
});
