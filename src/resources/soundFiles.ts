/**
 * The file of each sound, by the name under which it is loaded: an effect's key or a question's id. A question that is
 * not spoken yet has none.
 */
export const soundFiles: Readonly<Record<string, number | string | undefined>> = {
  countdownStart: require('./assets/sounds/countdown_start_5sec.mp3'),
  oneMinute: require('./assets/sounds/one_minute_left.mp3'),
  thirtySeconds: require('./assets/sounds/thirty_seconds.mp3'),
  twentySeconds: require('./assets/sounds/twenty_seconds_left.mp3'),
  countdownFinish: require('./assets/sounds/countdown_finish_5sec.mp3'),
  badup: require('./assets/sounds/badup.mp3'),
  breathe: require('./assets/sounds/breathe.mp3'),
  brenzoThinking: require('./assets/sounds/brenzo_thinking.mp3'),
  gong: require('./assets/sounds/gong.mp3'),
  buzz: require('./assets/sounds/buzz.mp3'),
  clicks: require('./assets/sounds/clicks.mp3'),
  bam: require('./assets/sounds/bam.mp3'),
  cooldown: require('./assets/sounds/cooldown.mp3'),
  progressionLevelUp: require('./assets/sounds/level_up.mp3'),
  snap: require('./assets/sounds/snap.mp3'),
};
