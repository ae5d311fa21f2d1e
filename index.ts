import "react-native-gesture-handler";
import "./lib/text-decoder";
import "expo-router/entry";
import { lockSuiteSurface } from "@tamzo/suite-ui";

lockSuiteSurface();
