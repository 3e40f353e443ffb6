/** The first word of the analytics event ids that menus put together. */
export const TRACKING_TYPE = { tap: 'tap', num: 'num' } as const;

/** The labels that a confirm dialog sends with its analytics event. */
export const EVENT_DIALOG_DATA = {
  Type: {
    Survey: '问卷/量表',
    Feed: '文章',
    Course: '视频',
    FollowUp: '随访计划',
    StopFollowUp: '停止随访计划',
    PainManagement: '管理计划',
  },
  Page: {
    chatRoom: '聊天室',
    patientDetail: '患者详情',
    managementPlanList: '管理计划列表',
    managementPlanDetail: '管理计划详情',
    surveyTemplateList: '问卷/量表列表',
    surveyDetail: '问卷/量表详情',
    patientEduVideoList: '患教视频列表',
    patientEduFeedList: '患教文章列表',
    courseDetail: '视频详情',
    feedItemDetail: '文章详情',
    followUpPlan: '随访计划列表',
    selectPatient: '选择患者列表',
  },
} as const;
