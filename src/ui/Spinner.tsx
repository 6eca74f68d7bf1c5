import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

/** Silent for a screen reader: the busy element itself says so. */
export const Spinner = (props: ActivityIndicatorProps) => <ActivityIndicator {...props} aria-hidden />;
