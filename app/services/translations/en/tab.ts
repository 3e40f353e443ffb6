export const tab = {
  network: 'Network',
  colleague: 'Colleague',
  education: 'Education',
  msg: 'Messages',
  main: 'Home',
  uptodate: 'UpToDate',
  zirezo: 'ZirEzo',
  me: 'Me',
  academy: 'Academy',
  circle: 'Discover',
  residency: 'Residency',
  studio: 'Studio',
};
