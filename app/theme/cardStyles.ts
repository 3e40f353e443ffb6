import { BaseColors, ThemeColors } from './palette';

const title = { marginBottom: 4, fontSize: 14, lineHeight: 20, fontWeight: '500', color: BaseColors.gray20 } as const;
const desc = { fontSize: 14, lineHeight: 20, color: BaseColors.textareaPlaceholder } as const;

export const itemCell = {
  margin: 10,
  marginBottom: 0,
  borderRadius: 2,
  backgroundColor: BaseColors.white,
  shadowColor: BaseColors.black,
  shadowOpacity: 0.1,
  shadowRadius: 0,
  shadowOffset: { width: 1, height: 2 },
} as const;

/** Styles of cards and result rows, by the kind of card. */
export const cardStyles = {
  card: {
    tweetContainer: itemCell,
    topContainer: { flexDirection: 'row', alignItems: 'center', padding: 10 },
    avatar: { width: 35, height: 35, borderRadius: 4 },
    time: { fontSize: 12, color: BaseColors.bfColor },
    name: { fontSize: 14, fontWeight: '600', color: '#ff9630' },
    middleContainer: { paddingHorizontal: 10, paddingBottom: 10 },
    msgImage: { height: 200 },
    bottomContainer: { flexDirection: 'row', height: 40, backgroundColor: '#fafafa' },
    bottomTool: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
    bottomToolText: { marginLeft: 5, fontSize: 12, color: BaseColors.gray55 },
  },
  award: { editBtn: { color: BaseColors.theme }, group: { fontSize: 13, color: BaseColors.common } },
  group: {
    groupListTit: {
      container: { height: 50, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 15 },
      textFontSize: { fontSize: 16 },
    },
    moduleTitleContainer: { flexDirection: 'row', alignItems: 'center', backgroundColor: ThemeColors.white },
  },
  globalSearch: { title, itemTitle: title, desc, itemDesc: desc },
  common: { title, itemTitle: title, desc, itemDesc: desc },
} as const;
