import { act, fireEvent, render, screen, userEvent } from "@testing-library/react-native";
import { AccessibilityInfo, Modal, Text } from "react-native";
import { SuiteToastProvider } from "../toasts/suite-toast-provider";
import { useSuiteToast } from "../toasts/use-suite-toast";
import { sheetMaxHeight } from "./sheet-height";
import { SuiteSheet, type SuiteSheetProps } from "./suite-sheet";
