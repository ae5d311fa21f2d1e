/*
 * Shows the restaurant's skeleton gallery as one section among others, in a box 900 high because
 * the section itself gives its children no height. Its back action is empty, as there is nowhere
 * to return to.
 */
import { SuiteRestaurantSkeletonGallery } from "@tamzo/suite-ui";
import { View } from "react-native";
import { Section } from "../section";

const LABELS = {
  dashboard: "Dashboard",
  queue: "Orders",
  menu: "Menu",
  analytics: "Analytics",
  reviews: "Reviews",
};

export function Skeletons() {
  return (
    <Section title="Screens that load">
      <View style={{ height: 900 }}>
        <SuiteRestaurantSkeletonGallery
          title="Loading layouts"
          subtitle="What each screen shows until its first data is there"
          labels={LABELS}
          a11yLabel="Loading"
          onBack={() => {}}
        />
      </View>
    </Section>
  );
}
