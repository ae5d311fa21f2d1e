import { useEffect, useEffectEvent, useState } from "react";
import type { TextInputProps } from "react-native";

type SubmitHandler = NonNullable<TextInputProps["onSubmitEditing"]>;
type Submission = Parameters<SubmitHandler>[0];

/**
 * Hears the return key once the text before it is drawn. A busy app is told of the last letters and
 * of the key at once, and a form would send its text without them.
 */
export function useSubmitAfterText(onSubmit: SubmitHandler | undefined) {
  const [submission, setSubmission] = useState<Submission>();
  const submit = useEffectEvent((event: Submission) => {
    setSubmission(undefined);
    onSubmit?.(event);
  });
  useEffect(() => {
    if (submission) submit(submission);
  }, [submission]);
  // The toolkit empties an event when its handlers have run.
  return onSubmit && ((event: Submission) => setSubmission({ ...event }));
}
