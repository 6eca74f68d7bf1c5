/** Still pictures of tools for each kind of exercise: a large one, and one for cards. */
export const standInPictures = {
  strength: () => [
    require('./assets/images/common/stand_in_strength.jpg'),
    require('./assets/images/common/stand_in_strength_thumbnail.jpg'),
  ],
  stretch: () => [
    require('./assets/images/common/stand_in_stretch.jpg'),
    require('./assets/images/common/stand_in_stretch_thumbnail.jpg'),
  ],
  stretch_and_strength: () => [
    require('./assets/images/common/stand_in_stretch_and_strength.jpg'),
    require('./assets/images/common/stand_in_stretch_and_strength_thumbnail.jpg'),
  ],
  trigger: () => [
    require('./assets/images/common/stand_in_trigger.jpg'),
    require('./assets/images/common/stand_in_trigger_thumbnail.jpg'),
  ],
  skill: () => [
    require('./assets/images/common/stand_in_skill.jpg'),
    require('./assets/images/common/stand_in_skill_thumbnail.jpg'),
  ],
  skill_and_strength: () => [
    require('./assets/images/common/stand_in_skill_and_strength.jpg'),
    require('./assets/images/common/stand_in_skill_and_strength_thumbnail.jpg'),
  ],
  skill_tennis: () => [
    require('./assets/images/common/stand_in_skill_tennis.jpg'),
    require('./assets/images/common/stand_in_skill_tennis_thumbnail.jpg'),
  ],
  skill_karate: () => [
    require('./assets/images/common/stand_in_skill_karate.jpg'),
    require('./assets/images/common/stand_in_skill_karate_thumbnail.jpg'),
  ],
  kata: () => [
    require('./assets/images/common/stand_in_kata.jpg'),
    require('./assets/images/common/stand_in_kata_thumbnail.jpg'),
  ],
  skill_tricking: () => [
    require('./assets/images/common/stand_in_skill_tricking.jpg'),
    require('./assets/images/common/stand_in_skill_tricking_thumbnail.jpg'),
  ],
  skill_gymnastics: () => [
    require('./assets/images/common/stand_in_skill_gymnastics.jpg'),
    require('./assets/images/common/stand_in_skill_gymnastics_thumbnail.jpg'),
  ],
};
