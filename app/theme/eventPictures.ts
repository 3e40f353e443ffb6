/** Pictures for the cards of medical events. Few members open these cards, so the pictures are loaded with them. */
export const EventPictures = {
  /** In place of an event's own picture. */
  event: require('./pictures/events/event.svg'),
  /** Lies behind the picture of an event. */
  ground: require('./pictures/events/ground.svg'),
};
