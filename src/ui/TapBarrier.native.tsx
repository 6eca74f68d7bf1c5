import { StyleSheet, View } from 'react-native';

/**
 * Lies over its surroundings. They don't scroll either: a touch can't pass from here to what lies below, and an iPhone's
 * page stands still while anything around it holds the touch.
 */
export const TapBarrier = () => <View style={StyleSheet.absoluteFill} />;
