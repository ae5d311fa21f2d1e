import { View, type ViewProps } from "react-native";

/** What the name of the element around says already, so that a phone doesn't read it out twice. */
export const SpokenAbove = (props: ViewProps) => (
  <View importantForAccessibility="no-hide-descendants" {...props} />
);
