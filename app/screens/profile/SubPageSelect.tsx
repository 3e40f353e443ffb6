/*
 * Offers the records of a second page and hands the pressed one back to the page that asked. The
 * answer is the row's item and index with parentData and `subPage: true` added, so the caller can
 * tell which first choice it belongs to and that it came from here.
 */
import { ChoicePage } from '../../components/Control/ChoicePage';
import { useHandOver } from '../../components/Control/useHandOver';
import type { Choice, SubPageSelectParams } from '../../state/lookups/sceneParams';
import { SubPageSelectItem } from './SubPageSelectItem';

/** The second page of a choice, such as the fields within a department. */
export default function SubPageSelect({
  pageTitle,
  dataList,
  parentData,
  selectData,
  selectDataFilter,
  getSelectData,
  testID,
}: SubPageSelectParams) {
  const handOver = useHandOver();
  return (
    <ChoicePage
      bar={{ title: pageTitle }}
      data={dataList}
      renderItem={(entry) => (
        <SubPageSelectItem
          item={entry}
          pressItem={(picked) => handOver(() => getSelectData({ ...picked, parentData, subPage: true }), 2)}
          selectData={selectData as Choice | undefined}
          selectDataFilter={selectDataFilter}
          testID={testID && `${testID}_${entry.index}`}
        />
      )}
    />
  );
}
