export const message = {
  type_placeholder: 'Write a message',
  chat_setting: 'Setting',
  ignore_msg: 'Mute Notifications',
  resend: 'Resend',
  unsent: 'Not sent',
  read_current_user_error: 'Failed to load the page. Please refresh the page or restart the app.',
  load_page_error: 'Failed To Load Page',
  load_page_error_tip: 'Click to retry',
  download_img_success: 'Saved',
  submit_success: 'Application Submitted Successfully',
};
