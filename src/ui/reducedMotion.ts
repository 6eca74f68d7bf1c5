import { AccessibilityInfo } from 'react-native';

/** Whether the user has asked the phone or browser to keep things still. */
export const reducedMotion = { isOn: false };

const remember = (isOn: boolean) => {
  reducedMotion.isOn = isOn;
};
AccessibilityInfo.isReduceMotionEnabled().then(remember);
AccessibilityInfo.addEventListener('reduceMotionChanged', remember);
