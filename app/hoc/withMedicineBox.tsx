import { type ComponentType, useCallback, useEffect, useState } from 'react';
import { FlatList, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ItemSeparator } from '../components/Medicine/ItemSeparator';
import { BOX_HEIGHT, MedicineBox } from '../components/Medicine/MedicineBox';
import { MedicineItem } from '../components/Medicine/MedicineItem';
import { TouchBeside } from '../components/Modal/TouchBeside';
import { WrapperModal } from '../components/Modal/WrapperModal';
import { useTheme } from '../context/ThemeManager';
import { useLanguage } from '../context/useLanguage';
import { useScene } from '../navigations/useScene';
import { ifIphoneX } from '../platform/screen';
import { saveSelectedMedicine, selectMedicine } from '../state/medicine/actions';
import { DOCTOR_ADVICE_ROUTE_TYPE } from '../state/medicine/medicineConstants';
import type { SelectedMedicine } from '../state/medicine/medicineRecords';
import type { InLibrary } from '../state/medicine/sceneParams';
import { getSelectedMedicineIds, getSelectedMedicines } from '../state/medicine/selectors';
import type { RootState } from '../state/rootReducer';
import { createStyles } from '../theme/styleSheet';

/** In milliseconds: how long a medicine takes into the box. */
const INSERTING = 1500;

/** What a screen of the library learns of the box below it. */
export interface WithMedicineBox {
  selectedMedicineIds: readonly string[];
  selectMedicine: (medicine: SelectedMedicine) => void;
}

/** Lets a screen of the medicine library serve to choose medicines for the conclusion of a consultation. */
export const withMedicineBox = <Params extends InLibrary>(Screen: ComponentType<Params & WithMedicineBox>) =>
  function BoxedScreen(params: Params) {
    const dispatch = useDispatch();
    const { consultationId } = params;
    const medicines = useSelector((state: RootState) => getSelectedMedicines(state, consultationId));
    const ids = useSelector((state: RootState) => getSelectedMedicineIds(state, consultationId));
    const select = useCallback(
      (medicine: SelectedMedicine) => {
        if (consultationId) dispatch(selectMedicine(consultationId, medicine));
      },
      [dispatch, consultationId],
    );
    const screen = <Screen {...params} selectedMedicineIds={ids} selectMedicine={select} />;
    if (!consultationId) return screen;
    return (
      <View style={styles.screen}>
        <View style={styles.above}>{screen}</View>
        <Box {...{ consultationId, medicines, ids, select }} />
      </View>
    );
  };

/** Holds true for a while after something has been added. */
function useInserting(count: number) {
  const [isInserting, setInserting] = useState(false);
  const [counted, setCounted] = useState(count);
  if (count !== counted) {
    setCounted(count);
    if (count > counted) setInserting(true);
  }
  useEffect(() => {
    if (!isInserting) return;
    const timer = setTimeout(() => setInserting(false), INSERTING);
    return () => clearTimeout(timer);
  }, [isInserting]);
  return isInserting;
}

interface BoxProps {
  consultationId: string;
  medicines: readonly SelectedMedicine[];
  ids: readonly string[];
  select: WithMedicineBox['selectMedicine'];
}

function Box({ consultationId, medicines, ids, select }: BoxProps) {
  useTheme();
  const language = useLanguage();
  const dispatch = useDispatch();
  const { returnTo } = useScene();
  const [boxVisible, setBoxVisible] = useState(false);
  const showGif = useInserting(ids.length);

  const close = () => setBoxVisible(false);
  const confirm = () => {
    close();
    dispatch(saveSelectedMedicine(consultationId));
    returnTo(DOCTOR_ADVICE_ROUTE_TYPE);
  };
  const bar = (
    <View style={styles.bar}>
      <MedicineBox
        ids={ids}
        language={language}
        showGif={showGif}
        onPressBox={() => setBoxVisible(!boxVisible)}
        onOK={confirm}
      />
    </View>
  );
  return (
    <>
      {bar}
      <WrapperModal transparent visible={boxVisible} onRequestClose={close}>
        <View style={styles.mask}>
          <TouchBeside testID="medicine_box_mask" onTouch={close} />
          <View style={styles.sheet}>
            <FlatList
              data={medicines}
              keyExtractor={({ MedicineId }) => MedicineId}
              ItemSeparatorComponent={ChosenSeparator}
              renderItem={({ item }) => (
                <MedicineItem selected showButton data={item} language={language} onSelect={select} onPress={close} />
              )}
            />
          </View>
          {bar}
        </View>
      </WrapperModal>
    </>
  );
}

const ChosenSeparator = () => <ItemSeparator style={styles.clear} />;

const styles = createStyles({
  screen: { flex: 1 },
  above: { flex: 1 },
  bar: { paddingBottom: ifIphoneX(34, 0), backgroundColor: '$backgroundThirdColor' },
  mask: { flex: 1, justifyContent: 'flex-end', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  sheet: {
    height: 4 * BOX_HEIGHT,
    paddingTop: 12,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    overflow: 'hidden',
    backgroundColor: '$backgroundThirdColor',
  },
  clear: { backgroundColor: 'transparent' },
});
