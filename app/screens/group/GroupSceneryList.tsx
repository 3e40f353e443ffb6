/*
 * Shows the films and pictures of an institution in two tabs. Both tabs use the same `Grid`, which
 * differs by `isVideo` in columns, spacing and what its tiles receive. The files come ready in
 * `groupDetail`; nothing is loaded here.
 */
import { FlatList, View } from 'react-native';
import { EmptyWithoutButton } from '../../components/Empty/EmptyWithoutButton';
import { SceneryTile, toMediaList } from '../../components/Group/SceneryTile';
import { CommonNavBar } from '../../components/NavBar/CommonNavBar';
import { type TabPageProps, TabViewNavbar } from '../../components/ScrollableTabView/TabViewNavbar';
import { useTheme } from '../../context/ThemeManager';
import { useLanguage } from '../../context/useLanguage';
import { strings } from '../../services/translations';
import type { GroupDetail, SceneryFile } from '../../state/group/groupDetail';
import { commonStyles } from '../../theme/commonStyles';
import { createStyles } from '../../theme/styleSheet';

type Page = TabPageProps<readonly SceneryFile[] | undefined>;

interface GridProps {
  /**
   * Undefined is treated as an empty list, so an institution without files gets the empty view.
   */
  files: readonly SceneryFile[] | undefined;
  isVideo?: boolean;
}

function Grid({ files = [], isVideo }: GridProps) {
  // Built from the whole list and shared by the picture tiles, so each one knows its neighbours
  // and not just its own file. Films get none.
  const mediaList = isVideo ? undefined : toMediaList(files);
  // `FlatList` cannot change `numColumns` while mounted, so `isVideo` has to stay fixed for a
  // grid, as it does in the two wrappers below. Five pictures make rows of 3 and 2, five films
  // rows of 2, 2 and 1. A file with no name takes its index as key.
  return (
    <FlatList
      data={files}
      numColumns={isVideo ? 2 : 3}
      keyExtractor={({ Filename }, index) => Filename || String(index)}
      contentContainerStyle={[commonStyles.flexGrow1, files.length > 0 && styles.grid]}
      columnWrapperStyle={isVideo ? styles.films : styles.pictures}
      ListEmptyComponent={<EmptyWithoutButton />}
      renderItem={({ item }) => <SceneryTile file={item} isVideo={isVideo} mediaList={mediaList} />}
    />
  );
}
/**
 * Defined outside the screen so that the component type stays the same between renders. Written
 * inline in `types` it would be a new type each time, and the grid would be mounted again.
 */
const Videos = ({ data }: Page) => <Grid isVideo files={data} />;
const Pictures = ({ data }: Page) => <Grid files={data} />;

/** All films and pictures of an institution. */
export default function GroupSceneryList({ groupDetail }: { groupDetail: GroupDetail }) {
  useTheme();
  const language = useLanguage();
  return (
    <View style={styles.page}>
      <CommonNavBar title={strings('group.group_scenery')} showShadowStyle={false} />
      <TabViewNavbar
        hiddenCommonNav
        language={language}
        activeStyle={styles.activeTab}
        normalStyle={styles.tab}
        types={[
          { key: 'videos', title: strings('group.scenery_video'), component: Videos, data: groupDetail.VideoFiles },
          {
            key: 'pictures',
            title: strings('group.scenery_picture'),
            component: Pictures,
            data: groupDetail.ImageFiles,
          },
        ]}
      />
    </View>
  );
}

/**
 * In `grid` the gap lies between rows, in `pictures` between the tiles of a row. Films are pushed
 * to both edges, so a single one in the last row stands at the start.
 */
const styles = createStyles({
  page: { flex: 1, backgroundColor: '$backgroundThirdColor' },
  tab: { fontSize: 14 },
  activeTab: { fontSize: 16 },
  grid: { gap: 14, padding: 16 },
  films: { justifyContent: 'space-between' },
  pictures: { gap: 12 },
});
