/*
 * Draws the status bar, a navigation bar with a back button, and a divider below them, and exports
 * a height for layouts that must allow for the bar.
 */
import type { ReactNode } from "react";
import { compact, image } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { Divider, NavigationBar, StatusBar } from "@/uiKit";
import styles from "./AuthenticationBar.module.css";

interface AuthenticationBarProps {
  title?: string;
  onBack: () => void;
  rightItem?: ReactNode;
}

const { border, page } = compact.common;

/**
 * Counts the navigation bar and the border, but not the status bar that is also drawn.
 */
export const AUTHENTICATION_BAR_HEIGHT = page.navigationBarHeight + border;

export function AuthenticationBar({ title, onBack, rightItem }: AuthenticationBarProps) {
  const back = (
    <BaseTouchable className={styles.back} aria-label="返回" onPress={onBack}>
      <img src={image.icon.back} alt="" />
    </BaseTouchable>
  );
  return (
    <>
      <StatusBar />
      <NavigationBar title={title} leftItem={back} rightItem={rightItem} />
      <Divider />
    </>
  );
}
