import { Text } from "react-native";

export default function LaunchAnchor() {
  return <Text>Tamzo</Text>;
}
