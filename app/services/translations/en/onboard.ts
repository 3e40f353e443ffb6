export const onboard = {
  connect_title: 'Connect',
  connect_desc: 'Meet physicians and health professionals from around the world.',
  network_title: 'Build Your Network',
  network_desc: 'Share cases and exchange ideas with colleagues.',
  opportunities_title: 'Discover Opportunities',
  opportunities_desc: 'Find training, conferences and positions that fit your specialty.',
  join_button: 'Join Now',
  signin_button: 'Sign In',
  start_button: 'Get Started',
};
