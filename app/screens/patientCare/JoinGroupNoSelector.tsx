/*
 * Lets a doctor pick one join number for a patient from a radio list that is loaded for `pId`. The
 * rows come from a cleaned reply of the server, and a press on one saves its number together with
 * its study. After a successful save the caller hears of the new number through `updateAction`,
 * and only then does the scene close. While a save runs, `saving` stands in for the `No` that the
 * caller passed, so the tick moves at once.
 */
import { useState } from 'react';
import { ScrollView, Text } from 'react-native';
import { CommonImageEmpty } from '../../components/Empty/CommonImageEmpty';
import { LoadedPage } from '../../components/LoadedPage/LoadedPage';
import { useApiRequest } from '../../components/LoadedPage/useApiRequest';
import { Picture } from '../../components/Picture/Picture';
import { PressableOpacity } from '../../components/Pressable/PressableOpacity';
import { useTheme } from '../../context/ThemeManager';
import { useScene } from '../../navigations/useScene';
import { api } from '../../services/api';
import { EMPTY_TYPE } from '../../services/constants/lists';
import type { JoinGroupNumber } from '../../state/patientCare/patientRecords';
import type { JoinGroupNoSelectorParams } from '../../state/patientCare/sceneParams';
import { Images } from '../../theme/images';
import { createStyles } from '../../theme/styleSheet';
import { showRootToast } from '../../utils/rootToast';
import { useSending } from '../../utils/useSending';

/**
 * Typed as `unknown[]` so that `includes` accepts whatever type `Study` has; a list of strings
 * would refuse other types at compile time.
 */
const STUDIES_OF_GROUP_A: unknown[] = ['studyA', 'studyB'];

/** Gives a patient one of the numbers that the studies have free. */
export default function JoinGroupNoSelector({ pId, No, updateAction }: JoinGroupNoSelectorParams) {
  useTheme();
  const scene = useScene();
  const request = useApiRequest(async () => {
    // The reply can be a list, a single object or nothing, and becomes a list in each case: `null`
    // gives `[]`, and one object gives a list of one. Entries without a `No` are dropped, because
    // the number serves as row key and as the value to save. An empty result shows the empty
    // picture.
    const reply = (await api.getCdssJoinGroupNos({ pId })) ?? [];
    return (Array.isArray(reply) ? reply : [reply]).filter((offered) => offered?.No);
  }, pId);
  /** The number that is being saved. */
  const [saving, setSaving] = useState<string>();

  // The steps after the request run only if it did not throw, so a failed save neither calls
  // `updateAction` nor closes the scene.
  const [choose] = useSending(async ({ No: joinGroupNo = '', Study: study }: JoinGroupNumber) => {
    setSaving(joinGroupNo);
    try {
      const reply = await api.EditJoinGroupNo({ joinGroupNo, study, pId });
      showRootToast(reply?.data);
      updateAction(joinGroupNo);
      scene.close();
    } finally {
      // Runs after success and failure alike. After a failure the tick goes back to the number in
      // `No`.
      setSaving(undefined);
    }
  });

  const row = (offered: JoinGroupNumber) => {
    // With `No` at "12" and a press on "15", `saving` is "15" and that row alone is ticked until
    // the save ends.
    const isChosen = offered.No === (saving ?? No);
    return (
      <PressableOpacity
        key={offered.No}
        testID={`join_group_${offered.No}`}
        accessibilityRole="radio"
        aria-checked={isChosen}
        style={styles.row}
        onPress={() => void choose(offered)}
      >
        <Text style={styles.number}>
          {offered.No} {STUDIES_OF_GROUP_A.includes(offered.Study) ? 'A组' : '非A组'}
        </Text>
        {isChosen && <Picture source={Images.survey.icon_survey_select} style={styles.check} />}
      </PressableOpacity>
    );
  };
  return (
    <LoadedPage
      title="入组编号"
      request={request}
      renderPage={(offered) =>
        offered.length ? (
          <ScrollView accessibilityRole="radiogroup">{offered.map(row)}</ScrollView>
        ) : (
          <CommonImageEmpty type={EMPTY_TYPE.NoData} image={Images.patientCare.icon_no_med_record} />
        )
      }
    />
  );
}

const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 52,
    paddingHorizontal: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
    backgroundColor: '$backgroundThirdColor',
  },
  number: { flex: 1, fontSize: 16, lineHeight: 22, color: '$fontColor2' },
  check: { width: 20, height: 20 },
});
