export const message = {
  type_placeholder: '请输入你的信息…',
  chat_setting: '聊天设置',
  ignore_msg: '消息免打扰',
  resend: '重新发送',
  unsent: '未发送',
  read_current_user_error: '页面加载失败，请刷新页面或重启应用',
  load_page_error: '页面加载失败',
  load_page_error_tip: '点击刷新重试',
  download_img_success: '图片保存成功',
  submit_success: '申请成功',
};
