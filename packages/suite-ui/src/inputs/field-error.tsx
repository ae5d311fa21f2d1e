import { SuiteText } from "../text/suite-text";

/** Below a field; `id` is how the field says that this describes it. */
export function FieldError({ id, message }: { id: string; message: string }) {
  return (
    <SuiteText
      variant="caption"
      tone="danger"
      nativeID={id}
      accessibilityRole="alert"
      accessibilityLiveRegion="polite"
    >
      {message}
    </SuiteText>
  );
}
