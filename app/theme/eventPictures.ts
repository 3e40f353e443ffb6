/** For the cards of medical events, which few open: they come with those. */
export const EventPictures = {
  /** In place of an event's own picture. */
  event: require('./pictures/events/event.svg'),
  /** Lies behind the picture of an event. */
  ground: require('./pictures/events/ground.svg'),
};
