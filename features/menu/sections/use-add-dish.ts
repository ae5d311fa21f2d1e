import { useNavigation, useRouter } from "expo-router";
import { newDishHref, popTo, routes } from "@/navigation/routes";

/** Leads to the form of a new dish, which begins with the given section. */
export function useAddDish(sectionId: number) {
  const router = useRouter();
  const navigation = useNavigation();
  return () => {
    // A new dish may have led here for its first section. Its form waits below with what was typed,
    // and from a second one the same dish would come on the menu twice.
    const form = navigation
      .getState()
      ?.routes.findLast(({ name }) => `/${name}` === routes.menuItem);
    const isNewDish = form && !("id" in (form.params ?? {}));
    if (isNewDish) popTo(router, newDishHref(sectionId));
    else router.navigate(newDishHref(sectionId));
  };
}
