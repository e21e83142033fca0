/**
 * Lists sound ids under their names; as const keeps names and ids as literal types, and the
 * repeated name lets an entry identify itself alone.
 */
export const HalloweenSound = {
  eventPage1: { name: 'eventPage1', soundId: 7602 },
  eventPage2: { name: 'eventPage2', soundId: 7603 },
  eventPage3: { name: 'eventPage3', soundId: 7604 },
  eventPage4: { name: 'eventPage4', soundId: 7605 },
  eventPage5: { name: 'eventPage5', soundId: 7606 },
  eventPage6: { name: 'eventPage6', soundId: 7607 },
  eventPageDefault: { name: 'eventPageDefault', soundId: 7608 },
  buttonPress: { name: 'buttonPress', soundId: 7317 },
} as const;
