/** A phone is held in the hand or stands across the room: there are no keys. */
export const onKeys = (_actions: object) => () => {};
