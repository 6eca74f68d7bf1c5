import { BirdDogStandard, CurlUpStandard } from './exercises/core-front';
import { SidePlankStandard } from './exercises/core-sides';

/** Wakes the muscles that hold the spine before a heavy lift. */
export const liftWarmUp = () => [
  new BirdDogStandard({ rpe: 5 }),
  new SidePlankStandard({ rpe: 5 }),
  new CurlUpStandard({ rpe: 5 }),
];
