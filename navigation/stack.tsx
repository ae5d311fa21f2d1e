import { isOldAndroid } from "@tamzo/suite-ui";
import { Stack as SystemStack } from "expo-router";
import { Stack as ScriptStack } from "expo-router/js-stack";
import type { ComponentProps } from "react";

/** Old phones lose screens that the system has detached, so there a script draws them and all stay. */
function StackOfOldPhones(props: ComponentProps<typeof ScriptStack>) {
  return <ScriptStack detachInactiveScreens={false} {...props} />;
}

export const Stack = isOldAndroid
  ? Object.assign(StackOfOldPhones, {
      Screen: ScriptStack.Screen,
      Protected: ScriptStack.Protected,
    })
  : SystemStack;
