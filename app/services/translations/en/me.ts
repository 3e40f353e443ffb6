export const me = {
  followees: 'Following',
  friends: 'Friends',
  language: 'Language',
  profile: 'Profile',
  setting: 'Setting',
  logout: 'Log out',
  article: 'Article',
  following: 'Following',
  own: 'Me',
  friend: 'Contacts',
  fans: 'Fans',
  visitor_name: 'Login/Register',
};
