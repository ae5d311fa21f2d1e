/*
 * Shows images and avatars with a picture that is built in, one that is absent, and none at all.
 */
import { SuiteAvatar } from "../media/suite-avatar";
import { SuiteImage, type SuiteImageProps } from "../media/suite-image";
import { Shelf } from "./section";

/**
 * Encoding is needed because the raw # of the fill colours would start a URL fragment and cut the
 * picture off. The view box is 4 by 3, the same shape as the 96 by 72 samples.
 */
const BOWL = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4 3"><path fill="#E5C46F" d="M0 0h4v3H0z"/><path fill="#075E4B" d="M.7 1.2h2.6a1.3 1.3 0 0 1-2.6 0z"/></svg>',
)}`;
const MISSING = "/no-such-picture.png";

/**
 * Typed through the image's own props, so a radius name the component doesn't accept fails the
 * type check.
 */
const RADII: SuiteImageProps["radius"][] = ["none", "md", "lg", "card", "xxl", "pill"];

export function Media() {
  return (
    <>
      <Shelf>
        {RADII.map((radius) => (
          <SuiteImage
            key={radius}
            source={BOWL}
            radius={radius}
            accessibilityLabel="Miso soup"
            style={{ width: 96, height: 72 }}
          />
        ))}
      </Shelf>
      <Shelf>
        <SuiteImage source={MISSING} decorative style={{ width: 64, height: 64 }} />
        <SuiteImage source="" decorative style={{ width: 240, height: 120 }} />
      </Shelf>
      <Shelf>
        <SuiteAvatar initials="Tamzo" uri={BOWL} size={72} bordered />
        <SuiteAvatar initials="Old Town Noodle Bar" size={72} bordered />
        <SuiteAvatar initials="Amira Haddad" uri={MISSING} />
        <SuiteAvatar initials="amira" size={36} />
        <SuiteAvatar initials=" " decorative />
      </Shelf>
    </>
  );
}
