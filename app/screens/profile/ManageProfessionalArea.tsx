/*
 * Shows one text under a title chosen by `isProfessions`, and lets its owner open the editor from
 * the navigation bar. The text arrives as `data`, moves into state, and is replaced there when the
 * editor reports a save through `onSaved`.
 */
import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { NavBarText } from '../../components/NavBar/NavBarText';
import { useAreaEditor } from '../../components/Profile/useAreaEditor';
import { useTheme } from '../../context/ThemeManager';
import { useScene } from '../../navigations/useScene';
import { strings } from '../../services/translations';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { useBeforePaint } from '../../utils/useBeforePaint';

interface Props {
  /** The text in the member's language. */
  data?: string;
  /** The expertise, or else the research. */
  isProfessions: boolean;
  /**
   * Left out, it counts as true, so whoever opens the page for another member has to pass false to
   * keep the edit button away.
   */
  isSelf?: boolean;
}

/** What a member is good at or looks into, as a page to read. Its owner goes on from here to change it. */
export default function ManageProfessionalArea({ data = '', isProfessions, isSelf = true }: Props) {
  useTheme();
  const { close } = useScene();
  // Starts from `data` and is then kept here, so that a saved text shows without the page being
  // opened again. A later change of `data` alone does not reach it.
  const [text, setText] = useState(data);
  const edit = useAreaEditor();
  useBeforePaint(() => {
    // An empty text leaves nothing to read, so the page closes itself.
    if (!data) close();
  });

  return (
    <View style={styles.page}>
      <CommonNavBar
        title={isProfessions ? strings('profile.expertise_area') : strings('profile.research_area')}
        imageSource={Images.nav.close}
        leftLabel={strings('common.close')}
        {...(isSelf && {
          rightChild: <NavBarText>{strings('common.edit')}</NavBarText>,
          onPressRight: () => edit(isProfessions, { popTwo: true, onSaved: setText }),
        })}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <Text selectable style={styles.text}>
          {text}
        </Text>
      </ScrollView>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  content: { padding: 16, backgroundColor: '$backgroundThirdColor' },
  text: { fontSize: 16, lineHeight: 26, color: '$fontColor2' },
});
