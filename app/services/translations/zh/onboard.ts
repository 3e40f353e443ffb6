export const onboard = {
  connect_title: '连接同行',
  connect_desc: '结识来自世界各地的医生和医疗专业人士。',
  network_title: '拓展人脉',
  network_desc: '与同行分享病例，交流经验。',
  opportunities_title: '发现机会',
  opportunities_desc: '找到适合您专业的进修、会议和职位。',
  join_button: '立即加入',
  signin_button: '登录',
  start_button: '开始使用',
};
