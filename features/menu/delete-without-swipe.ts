import type { SuitePressableProps } from "@tamzo/suite-ui";

/** Who can't swipe a row deletes it by an action of their screen reader, or by the delete key. */
export function deleteWithoutSwipe(label: string, onDelete: () => void) {
  return {
    accessibilityActions: [{ name: "delete", label }],
    onAccessibilityAction: ({ nativeEvent }) => {
      if (nativeEvent.actionName === "delete") onDelete();
    },
    "aria-keyshortcuts": "Delete",
    onKeyDown: ({ nativeEvent }) => {
      if (nativeEvent.key === "Delete") onDelete();
    },
  } satisfies Partial<SuitePressableProps> & { "aria-keyshortcuts": string };
}
