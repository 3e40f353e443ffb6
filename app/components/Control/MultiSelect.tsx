import { useState } from 'react';
import { goBack, popToScene } from '../../navigations/navigation';
import { MUTIPLE_SELECT, SELECT_ALL_ITEM } from '../../services/constants/lists';
import { strings } from '../../services/translations';
import type { Choice, MultiSelectParams } from '../../state/lookups/sceneParams';
import { NavBarText } from '../NavBar/NavBarText';
import { ChoicePage } from './ChoicePage';
import { MultiSelectItem } from './MultiSelectItem';
import { startingTicks, tickedInOrder, toggleTick } from './ticks';
import { useHandOver } from './useHandOver';

const NONE: readonly string[] = [];
const idOf = (choice: Choice) => choice.kqvId ?? '';

/** Several of the given records are chosen. */
export default function MultiSelect({
  dataList,
  pageTitle,
  selectData = NONE,
  maxLength = 0,
  hasSelectAllBtn,
  subPageType,
  parentData,
  specialtyId,
  sId,
  getSelectData,
  pressLeft,
  testID,
}: MultiSelectParams) {
  const handOver = useHandOver();
  const choices = dataList ?? [];
  const ids = choices.map(idOf);
  const [ticks, setTicks] = useState(() => startingTicks(ids, specialtyId === sId ? selectData : NONE));
  const chosen = tickedInOrder(ticks);
  const areAllTicked = chosen.length === ids.length;
  const count = ticks.ticked.length;

  const done = () => {
    const data = chosen.flatMap((id) => choices.find((choice) => idOf(choice) === id) ?? []);
    if (subPageType === MUTIPLE_SELECT.getSubSpecialty) {
      handOver(() => getSelectData({ data, subPage: true, parentData, multiple: true }), 2);
    } else handOver(() => getSelectData(data));
  };
  const leave = () => (parentData ? popToScene('pageSelect', { parentId: parentData.kqvId }) : goBack());

  return (
    <ChoicePage
      bar={{
        title: pageTitle,
        onPressLeft: pressLeft ?? leave,
        rightChild: (
          <NavBarText disabled={!count}>{`${strings('common.done')}${maxLength ? `(${count})` : ''}`}</NavBarText>
        ),
        rightDisabled: !count,
        onPressRight: done,
      }}
      data={dataList}
      extraData={ticks}
      ListHeaderComponent={
        hasSelectAllBtn && choices.length ? (
          <MultiSelectItem
            item={SELECT_ALL_ITEM}
            isSelected={areAllTicked}
            pressItem={() => setTicks(areAllTicked ? startingTicks(ids, NONE) : startingTicks(ids, ids))}
            testID={testID && `${testID}_all`}
          />
        ) : null
      }
      renderItem={({ item, index }) => (
        <MultiSelectItem
          item={item}
          isSelected={ticks.ticked.includes(idOf(item))}
          isMaxLength={Boolean(maxLength) && count >= maxLength}
          pressItem={() => setTicks((held) => toggleTick(held, idOf(item), maxLength))}
          testID={testID && `${testID}_${index}`}
        />
      )}
    />
  );
}
