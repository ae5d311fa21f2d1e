export function greetingPeriod(date = new Date()): "morning" | "afternoon" | "evening" {
  const hour = date.getHours();
  if (hour < 12) return "morning";
  return hour < 17 ? "afternoon" : "evening";
}

/** No screen calls this. */
export function greetingName(name: string | undefined): string {
  return name?.trim() ?? "";
}

/** The letter that stands in for a restaurant's missing picture. */
export function restaurantInitial(name: string | undefined): string {
  const [first = "R"] = name?.trim() ?? "";
  return first.toUpperCase();
}
