// The general styles of antd-mobile, which its controls don't load themselves, and the app's theme for them.
import "antd-mobile/es/global";
import "./antd.css";
