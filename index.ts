import "react-native-gesture-handler";
import "expo-router/entry";
import { lockSuiteSurface } from "@tamzo/suite-ui";

lockSuiteSurface();
