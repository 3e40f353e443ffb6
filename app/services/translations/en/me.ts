export const me = {
  profile: 'Profile',
  setting: 'Setting',
  article: 'Article',
  following: 'Following',
  own: 'Me',
  friend: 'Contacts',
  fans: 'Fans',
  visitor_name: 'Login/Register',
};
