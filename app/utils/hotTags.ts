import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

interface FollowedTag {
  TagId: string;
  isFollow?: boolean;
}

/** Which tags a choice follows and unfollows; both lists hold the same tags in the same order. */
export function getChangeHotTagsInfo(
  before: readonly FollowedTag[],
  after: readonly FollowedTag[],
): { followTagIds?: string[]; unFollowTagIds?: string[] } {
  if (!before.length || before.length !== after.length) return {};
  const changed = after.filter(
    ({ TagId, isFollow }, at) => before[at].TagId === TagId && Boolean(before[at].isFollow) !== Boolean(isFollow),
  );
  return {
    followTagIds: changed.filter(({ isFollow }) => isFollow).map(({ TagId }) => TagId),
    unFollowTagIds: changed.filter(({ isFollow }) => !isFollow).map(({ TagId }) => TagId),
  };
}

interface HotTagStyles {
  containerStyle: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
  unFollowContainerStyle: StyleProp<ViewStyle>;
  unFollowTextStyle: StyleProp<TextStyle>;
  follow: boolean;
}

export const getHotTagCardStyle = (styles: HotTagStyles) => ({
  btnContainStyle: [styles.containerStyle, !styles.follow && styles.unFollowContainerStyle],
  fontStyle: [styles.textStyle, !styles.follow && styles.unFollowTextStyle],
});
