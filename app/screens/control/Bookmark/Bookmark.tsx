/*
 * Shows the bookmarks in five tabs, each with a page of its own in a pager. Tabs and pager share
 * the index `page`, and a change from either one goes through `show`. A list is mounted when its
 * page is first chosen and stays mounted afterwards, so bookmarks of a kind nobody looks at are
 * not requested.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { CommonNavBar } from '../../../components/NavBar/CommonNavBar';
import { Pager } from '../../../components/ScrollableTabView/Pager';
import { TextTabs } from '../../../components/ScrollableTabView/TextTabs';
import { useTheme } from '../../../context/ThemeManager';
import { useLanguage } from '../../../context/useLanguage';
import { strings, type TextKey } from '../../../services/translations';
import { inEitherLanguage, type NameByLanguage } from '../../../services/translations/byLanguage';
import { createStyles } from '../../../theme/styleSheet';
import { BookmarkList } from './BookmarkList';
import type { BookmarkKind } from './BookmarkListCard';

interface Props {
  /** Without an academy, all bookmarks of the member. */
  customAcademyId?: string;
  /**
   * When this gives no text in either language, the general bookmark title stands in its place.
   */
  title?: NameByLanguage;
  customAcademyBookmarkTips?: NameByLanguage;
}

/**
 * The order here is that of the tabs and of the pages. `page` and `visited` hold positions in this
 * array, so the first entry is the one that is open at the start.
 */
const kinds: [kind: BookmarkKind, label: TextKey][] = [
  ['Article', 'control.articleBook'],
  ['Course', 'control.courseBook'],
  ['Guide', 'control.guideBook'],
  ['Opportunity', 'control.opportunityBook'],
  ['MedWord', 'control.word'],
];

/** What the member has bookmarked, kind by kind. */
export default function Bookmark({ customAcademyId, title, customAcademyBookmarkTips }: Props) {
  useTheme();
  const language = useLanguage();
  const [page, setPage] = useState(0);
  // Positions of the pages chosen so far. Going from the first page to the third gives [0, 2], and
  // going back leaves it so.
  const [visited, setVisited] = useState([0]);
  const show = (next: number) => {
    setPage(next);
    // Positions are added and not taken out again; removing one would unmount its list and lose
    // the loaded rows.
    if (!visited.includes(next)) setVisited([...visited, next]);
  };
  return (
    <View style={styles.page}>
      <CommonNavBar title={inEitherLanguage(title, language) || strings('control.bookmark')} showShadowStyle={false} />
      <TextTabs
        testID="bookmark_kind_"
        labels={kinds.map(([, label]) => strings(label))}
        active={page}
        onPress={show}
        style={styles.tabs}
      />
      <Pager locked page={page} onChangePage={show}>
        {kinds.map(([kind], index) => (
          <View key={kind} style={styles.page}>
            {visited.includes(index) && (
              <BookmarkList
                type={kind}
                language={language}
                customAcademyId={customAcademyId}
                tips={inEitherLanguage(customAcademyBookmarkTips, language)}
              />
            )}
          </View>
        ))}
      </Pager>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundColor' },
  tabs: { flexGrow: 0, backgroundColor: '$backgroundThirdColor' },
});
