import { Platform } from 'react-native';
import { analytics } from '.';
import { showAlert } from '../../platform/alert';
import { latestUsageCalls } from '../../platform/usageAnalytics';
import { ANALYTICS_EVENT, type EventId } from './events';

jest.mock('../config', () => ({ ENV_TYPE: 'dev' }));
jest.mock('../../platform/alert', () => ({ showAlert: jest.fn() }));

const setEnvironment = (type: string) => Object.assign(jest.requireMock('../config'), { ENV_TYPE: type });

/** What each service takes from `report`. */
const taken = async (report: () => void) => {
  const before = latestUsageCalls().length;
  report();
  await new Promise(setImmediate);
  const calls = latestUsageCalls().slice(before);
  const by = (name: string) =>
    calls.filter(({ service }) => service === name).map(({ operation, values }) => [operation, ...values]);
  return { umeng: by('Umeng'), baidu: by('Baidu') };
};

test('nothing is reported before consent, and only Android initialises Umeng itself', async () => {
  const nothing = { umeng: [], baidu: [] };
  expect(await taken(() => analytics.onPageStart('privacy'))).toEqual(nothing);
  expect(await taken(() => analytics.initUM())).toEqual(nothing);
  expect(await taken(() => analytics.onPageStart('feeds'))).toEqual({
    umeng: [['onPageStart', 'feeds']],
    baidu: [['onPageStart', 'feeds']],
  });

  const os = jest.replaceProperty(Platform, 'OS', 'android');
  expect(await taken(() => analytics.initUM())).toEqual({ umeng: [['init']], baidu: [] });
  os.restore();
});

test('each event of the table goes out under its own id, with a label', () => {
  for (const [id, { eventId, eventLabel }] of Object.entries(ANALYTICS_EVENT)) {
    expect(eventId).toBe(id);
    expect(eventLabel).not.toBe('');
  }
});

describe('events', () => {
  beforeAll(() => analytics.initUM());
  beforeEach(() => jest.mocked(showAlert).mockClear());
  afterEach(() => {
    setEnvironment('dev');
    jest.restoreAllMocks();
  });

  test('reach both services with their label, attribute and duration', async () => {
    jest.spyOn(Date, 'now').mockReturnValue(105_000);
    const { num_notification_folded, num_close_home_popup, page_courseDetail_view, tap_customer_service } =
      ANALYTICS_EVENT;

    expect(await taken(() => analytics.onEvent(num_notification_folded.eventId))).toEqual({
      umeng: [['onEventWithLabel', 'num_notification_folded', '通知列表-订阅消息入口']],
      baidu: [['onEvent', 'num_notification_folded', '通知列表-订阅消息入口']],
    });
    expect(await taken(() => analytics.onWrapperAttrEvent(num_close_home_popup.eventId, '新课程'))).toEqual({
      umeng: [['onEventWithMap', 'num_close_home_popup', { 点击事件: '新课程' }]],
      baidu: [['onEventWithAttributes', 'num_close_home_popup', '关闭首页弹窗', { 点击事件: '新课程' }]],
    });
    expect(await taken(() => analytics.onWrapperAttrDurations(page_courseDetail_view.eventId, 'c1', 100_000))).toEqual({
      umeng: [['onEventWithMapAndDurations', 'page_courseDetail_view', { EventId: 'c1', durations: 5000 }, 5000]],
      baidu: [['onEventDurationWithAttributes', 'page_courseDetail_view', '课程详情页查看', 5000, { EventId: 'c1' }]],
    });
    const record = { Page: '医患聊天室', ChatType: '图文咨询' };
    expect(await taken(() => analytics.onEventWithAttributes(tap_customer_service.eventId as EventId, record))).toEqual(
      {
        umeng: [['onEventWithMap', 'tap_customer_service', record]],
        baidu: [['onEventWithAttributes', 'tap_customer_service', '客服', record]],
      },
    );
    expect(showAlert).not.toHaveBeenCalled();
  });

  const incomplete: [string, () => void, string][] = [
    ['an event that the table lacks', () => analytics.onEvent('num_unheard_of'), 'num_unheard_of - '],
    [
      'an empty value',
      () => analytics.onWrapperAttrEvent('tap_tabbar_btn', ''),
      'tap_tabbar_btn - 底部Tabbar - Name - ',
    ],
    [
      'a value of zero',
      () => analytics.onWrapperAttrDurations('tap_oppty_recommend_list', 0, 1),
      'tap_oppty_recommend_list - 机会-推荐机会卡片 - Index - 0',
    ],
    [
      'an empty first attribute',
      () => analytics.onEventWithAttributes('tap_dialog', { Type: '', Page: '视频详情' }),
      'tap_dialog - 二次确认 - Type - {"Type":"","Page":"视频详情"}',
    ],
  ];

  test.each(incomplete)('%s is shown instead of sent, but goes out in production', async (_, report, message) => {
    expect(await taken(report)).toEqual({ umeng: [], baidu: [] });
    expect(jest.mocked(showAlert).mock.calls).toEqual([['Event required parameter is not specified', message]]);

    setEnvironment('production');
    const { umeng, baidu } = await taken(report);
    expect([umeng.length, baidu.length]).toEqual([1, 1]);
    expect(showAlert).toHaveBeenCalledTimes(1);
  });

  test('an event that need not be in the table is counted only when it is', async () => {
    const counted = await taken(() => ['num_stud_unheard_of', 'num_rp_add_drug'].forEach(analytics.onEventIfNamed));
    expect(counted.umeng).toEqual([['onEventWithLabel', 'num_rp_add_drug', '处方-添加药品']]);
    expect(showAlert).not.toHaveBeenCalled();
  });

  test('an empty event id does nothing at all', async () => {
    expect(await taken(() => analytics.onEvent(''))).toEqual({ umeng: [], baidu: [] });
    expect(showAlert).not.toHaveBeenCalled();
  });
});
