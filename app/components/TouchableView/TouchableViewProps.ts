/** Where the draggable button of the instant messages may go, and what a tap on it does. */
export interface TouchableViewProps {
  windowTop: number;
  windowBottom: number;
  windowWidth: number;
  unreadNum?: number;
  initLeft?: number;
  initTop?: number;
  onPress?: () => void;
}
