/*
 * Loads gesture handling and the text decoder before the router's entry, since imports run in
 * order.
 */
import "react-native-gesture-handler";
import "./lib/text-decoder";
import "expo-router/entry";
import { lockSuiteSurface } from "@tamzo/suite-ui";
import { AppRegistry } from "react-native";
import { windowOf } from "./shell/only-window";

lockSuiteSurface();
AppRegistry.setWrapperComponentProvider(windowOf);
