import { View, type ViewProps } from "react-native";

/** What the name of the element around, or a line beside it, says too: a phone reads it out once. */
export const SpokenElsewhere = (props: ViewProps) => (
  <View importantForAccessibility="no-hide-descendants" {...props} />
);
