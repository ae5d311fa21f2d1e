/*
 * Draws the photo of a dish, or a dashed frame that invites one, and reports when somebody wants
 * to pick or remove it. It keeps no state: the caller does the picking and sending, and passes the
 * outcome back in through `photoUrl` and `busy`. The frame is a single pressable with either the
 * photo or a camera glyph inside, and a remove button follows below it once there is a photo.
 */
import {
  SuiteButton,
  SuiteImage,
  SuitePressable,
  SuiteSpinner,
  SuiteText,
  useSuiteLayout,
  useSuiteTheme,
} from "@tamzo/suite-ui";
import { StyleSheet, View, type ViewStyle } from "react-native";
import { useTranslation } from "@/lib/i18n";
import { CameraGlyph } from "../glyphs";

type PhotoAreaProps = {
  /**
   * Null while the dish has no photo. The label, the frame's content and the remove button all
   * depend on it.
   */
  photoUrl: string | null;
  /** A photo is being picked or sent. */
  busy: boolean;
  disabled: boolean;
  /** Stands beside the fields. */
  isWide: boolean;
  onPick: () => void;
  onRemove: () => void;
};

export function PhotoArea(props: PhotoAreaProps) {
  const { photoUrl, busy, disabled, isWide, onPick, onRemove } = props;
  const { t } = useTranslation();
  const { colors, radius, space } = useSuiteTheme();
  // Serves as the spoken name of the frame and as the text shown in it, so the two can't drift
  // apart.
  const label = photoUrl
    ? t("suite.restaurant.menu.changePhoto")
    : t("suite.restaurant.menu.addPhoto");
  // Removing waits for a running upload as well: when that ends, it sets the new photo's url in
  // the draft and would undo the removal.
  const isBlocked = busy || disabled;
  // The image has no rounding of its own; `overflow: "hidden"` clips it to the corners of the
  // frame. The spinner is laid over the frame absolutely, so the content doesn't move when it
  // appears.
  return (
    <View style={{ flexGrow: 1, gap: space[8] }}>
      <SuitePressable
        accessibilityLabel={label}
        accessibilityState={{ disabled: isBlocked, busy }}
        haptic="selection"
        onPress={onPick}
        style={{
          minHeight: isWide ? 220 : 136,
          // A photo has a height of its own; an empty frame is as high as the fields beside it.
          flexGrow: photoUrl ? 0 : 1,
          alignItems: "center",
          justifyContent: "center",
          gap: space[8],
          overflow: "hidden",
          borderWidth: 1,
          borderStyle: "dashed",
          borderColor: colors.primary,
          borderRadius: radius.card,
          backgroundColor: colors.card,
          ...(isBlocked && { opacity: 0.65 }),
        }}
      >
        {photoUrl ? (
          <Photo url={photoUrl} changeLabel={label} isWide={isWide} />
        ) : (
          <>
            <View
              style={{
                width: 44,
                height: 44,
                alignItems: "center",
                justifyContent: "center",
                borderRadius: radius.pill,
                backgroundColor: colors.primaryTint,
              }}
            >
              <CameraGlyph size={20} color={colors.primary} />
            </View>
            <SuiteText tone="primary">{label}</SuiteText>
          </>
        )}
        {busy && (
          <View
            style={[StyleSheet.absoluteFill, { alignItems: "center", justifyContent: "center" }]}
          >
            <SuiteSpinner color={colors.primary} />
          </View>
        )}
      </SuitePressable>
      {!!photoUrl && (
        <SuiteButton
          label={t("suite.restaurant.menu.removePhoto")}
          variant="secondary"
          size="sm"
          disabled={isBlocked}
          onPress={onRemove}
        />
      )}
    </View>
  );
}

/**
 * Returns a fragment, so the frame around it is the direct parent of both elements, and the pill
 * with the label is placed from the frame's bottom right corner.
 */
function Photo({
  url,
  changeLabel,
  isWide,
}: {
  url: string;
  changeLabel: string;
  isWide: boolean;
}) {
  const { t } = useTranslation();
  const { colors, radius, space } = useSuiteTheme();
  const { height } = useSuiteLayout();
  // The width is fixed at 100%, the ratio gives the height, and the maximum caps it. In the narrow
  // layout on a low screen, a width of 360 gives 360 / 16 * 9 = 202.5, cut to 180; on a higher one
  // the square of 360 is cut to 320. In the wide layout 400 gives 300, cut to 280.
  const shape: ViewStyle = isWide
    ? { aspectRatio: 4 / 3, minHeight: 220, maxHeight: 280 }
    : height < 700
      ? { aspectRatio: 16 / 9, maxHeight: 180 }
      : { aspectRatio: 1, maxHeight: 320 };
  return (
    <>
      <SuiteImage
        source={{ uri: url }}
        radius="none"
        accessibilityLabel={t("suite.restaurant.menu.photoA11y")}
        style={[{ width: "100%" }, shape]}
      />
      <View
        style={{
          position: "absolute",
          right: space[8],
          bottom: space[8],
          flexDirection: "row",
          alignItems: "center",
          gap: space[8],
          paddingHorizontal: space[12],
          paddingVertical: space[8],
          borderRadius: radius.pill,
          backgroundColor: colors.card,
        }}
      >
        <CameraGlyph size={18} color={colors.primary} />
        <SuiteText variant="label" tone="primary">
          {changeLabel}
        </SuiteText>
      </View>
    </>
  );
}
