export const settings = {
  language: 'Language',
  reset_utd_cookie: 'Refresh UpToDate',
  utd_manual: 'Enable UpToDate Manual Login',
  reset_zirezo_cookie: 'Refresh ZirEzo',
  reset_zirezo_success: 'Refresh ZirEzo success',
  reset_password: 'Password',
  old_password: 'Please enter the old password',
  password_requirement:
    '{{min}}–{{max}} characters: capital and small letters, digits, and at least one of @ $ ! % * # ? &, nothing else',
  password_error:
    'Please type {{min}}–{{max}} characters: capital and small letters, digits, and at least one of @ $ ! % * # ? &, nothing else',
  invalid_pwd: 'Invalid password',
  password_unanswered:
    'No answer came. Check your network connection and try again. The new password may already be valid.',
  about: 'About',
  privacy: 'Privacy Policy',
  agreement: 'User Agreement',
  copyright: 'Copyright Ownership ',
  patientAgreement: 'Online Healthcare Consulting Agreement',
  disclaimer: 'Disclaimer',
  pushNotifications: 'Personalized Push Notification',
  switching: 'Switching...',
  account_setting: 'Account',
  account: 'Account',
  delete_account: 'Delete Account',
  logout: 'Delete',
  delete_account_tip: 'Please confirm before submitting：',
  delete_account_steps:
    'The account is in a safe state;\nThere is no gift redemption in progress;\nThere is no outstanding complaint or dispute on the account. ',
  delete_account_confirm: 'Delete closes your account at once.',
  delete_account_warning: "Once the deletion is completed,\nthis account can't be used to login to Halvora.",
  reset_account_tip: 'Please read description before you click refresh',
  reset_account_steps:
    'When the cookie expires, the app will prompt you to log in to {{name}}. \nClick the Refresh {{name}} button, after which {{name}} will automatically log in.',
  themeSetting: 'Dark Mode',
  automatic: 'Automatic',
};
