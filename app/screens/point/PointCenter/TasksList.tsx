import { Text, View } from 'react-native';
import { useStore } from 'react-redux';
import type { Store } from 'redux';
import { CommonButton } from '../../../components/button/CommonButton';
import { CustomModuleHeader } from '../../../components/ModuleHeader/CustomModuleHeader';
import { Picture } from '../../../components/Picture/Picture';
import { checkIsDark, useTheme } from '../../../context/ThemeManager';
import { jumpToScene, openScene } from '../../../navigations/navigation';
import { analytics } from '../../../services/analytics';
import type { Language } from '../../../services/constants/locale';
import { strings } from '../../../services/translations';
import { inEitherLanguage } from '../../../services/translations/byLanguage';
import type { PointTask } from '../../../state/point/pointTypes';
import type { RootState } from '../../../state/rootReducer';
import { Images } from '../../../theme/images';
import { createStyles } from '../../../theme/styleSheet';
import { startPost } from '../../feeds/startPost';
import { ROUTEMAP } from './taskRoutes';

interface Props {
  title: string;
  list?: PointTask[] | null;
  language: Language;
}

function goTo(store: Store<RootState>, { TaskName, Title }: PointTask) {
  const { route, eventId } = ROUTEMAP[TaskName] ?? {};
  if (!route || !eventId) return;
  if (route === 'feeds') jumpToScene(route);
  else if (route === 'addFeed') startPost(store.getState());
  else openScene(route);
  analytics.onWrapperAttrEvent(eventId, Title?.zh);
}

/** What earns points, each with the way to it. */
export function TasksList({ title, list, language }: Props) {
  const isDark = checkIsDark(useTheme());
  const store = useStore<RootState>();
  const tasks = (list ?? []).filter(({ Title, Description }) => Title && Description);
  if (!tasks.length) return null;
  return (
    <View style={styles.panel}>
      <CustomModuleHeader title={title} />
      {tasks.map((task) => {
        const { TaskName, Title, Description, Point, Pending } = task;
        const known = ROUTEMAP[TaskName];
        return (
          <View key={TaskName} style={styles.row}>
            <Picture source={isDark ? known?.icon_light : known?.icon_dark} style={styles.icon} />
            <View style={styles.texts}>
              <View style={styles.titleRow}>
                <Text numberOfLines={2} style={styles.title}>
                  {inEitherLanguage(Title, language)}
                </Text>
                <Picture source={Images.point.point_icon_coin} style={[styles.coin, !Pending && styles.done]} />
                <Text style={styles.points}>{`+${Point}`}</Text>
              </View>
              <Text numberOfLines={2} style={styles.description}>
                {inEitherLanguage(Description, language)}
              </Text>
            </View>
            {/* An older version does not know where a newer task is done. */}
            {(known || !Pending) && (
              <CommonButton
                testID={`task_${TaskName}`}
                disabled={!Pending}
                hitSlop={8}
                containerStyle={[styles.button, { width: language === 'zh' ? 60 : 84 }]}
                buttonTextStyle={styles.buttonText}
                onPress={() => goTo(store, task)}
              >
                {strings(Pending ? 'point.go' : 'point.completed')}
              </CommonButton>
            )}
          </View>
        );
      })}
    </View>
  );
}

const styles = createStyles({
  panel: { marginTop: '$grid', paddingHorizontal: 16, paddingTop: 20, backgroundColor: '$backgroundThirdColor' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 72,
    paddingVertical: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: '$borderColor2',
  },
  icon: { width: 24, height: 24 },
  texts: { flex: 1, marginHorizontal: 12 },
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, fontSize: 15, lineHeight: 21, fontWeight: '500', color: '$fontColor2' },
  coin: { width: 14, height: 14, marginLeft: 8, marginRight: 2 },
  done: { opacity: 0.4 },
  points: { fontSize: 13, lineHeight: 18, color: '$commonDarkFont3' },
  description: { marginTop: 2, fontSize: 12, lineHeight: 17, color: '$grayDarkFont3' },
  button: { flex: 0, height: 28, borderRadius: 14 },
  buttonText: { paddingHorizontal: 4, fontSize: 12 },
});
