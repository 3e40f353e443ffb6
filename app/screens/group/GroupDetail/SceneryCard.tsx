/*
 * Lays the first files of an institution in a strip that scrolls sideways, with a header that
 * opens the full list. Pictures and videos share the strip, but the tiles also receive a list made
 * from the pictures alone.
 */
import { FlatList, View } from 'react-native';
import { SceneryTile, toMediaList } from '../../../components/Group/SceneryTile';
import { CustomModuleHeader } from '../../../components/ModuleHeader/CustomModuleHeader';
import { useTheme } from '../../../context/ThemeManager';
import { openScene } from '../../../navigations/navigation';
import { strings } from '../../../services/translations';
import { SCENERY_TYPE } from '../../../state/group/groupConstants';
import type { GroupDetail } from '../../../state/group/groupDetail';
import { cardStyles } from './cardStyles';

const SHOWN = 10;
const HEIGHT = 91;

/** The first pictures and films of an institution. */
export function SceneryCard({ group }: { group: Partial<GroupDetail> }) {
  useTheme();
  // A missing Files, or one that is not an array, counts as empty, and the card is left out.
  const files = Array.isArray(group.Files) ? group.Files.slice(0, SHOWN) : [];
  if (!files.length) return null;
  // Built from the files after the cut: ten files with two videos among them give at most eight
  // entries.
  const mediaList = toMediaList(files.filter(({ FileType }) => FileType === SCENERY_TYPE.Picture));
  return (
    <View style={cardStyles.card}>
      <CustomModuleHeader
        testID="group_scenery_more"
        title={strings('group.group_scenery')}
        containerStyle={cardStyles.header}
        onPressMore={() => openScene('groupSceneryList', { groupDetail: group as GroupDetail })}
      />
      <FlatList
        horizontal
        data={files}
        keyExtractor={({ Filename }) => Filename}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={cardStyles.strip}
        renderItem={({ item }) => {
          // Videos are 164 by 91, close to 16:9, and other files are squares of 91.
          const isVideo = item.FileType === SCENERY_TYPE.Video;
          return (
            <SceneryTile
              file={item}
              isVideo={isVideo}
              mediaList={mediaList}
              width={isVideo ? 164 : HEIGHT}
              height={HEIGHT}
            />
          );
        }}
      />
    </View>
  );
}
