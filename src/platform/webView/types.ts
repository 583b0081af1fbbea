import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewMessage {
  text: string;
  /** Scheme, host and port of the page that sent it. Check it before acting on the text. */
  origin: string;
}

export interface WebViewProps {
  /** An http or https address, or an HTML text. Any other address leaves the view empty. */
  source: { uri: string | undefined } | { html: string };
  /** What a screen reader calls the page. */
  title: string;
  /** A page sends with `ReactNativeWebView.postMessage(text)` on a phone, `parent.postMessage(text, '*')` in a browser. */
  onMessage?: (message: WebViewMessage) => void;
  /** The page has loaded, or has failed to. */
  onLoadEnd?: () => void;
  /** A page got no answer: the first one, or one that the user went on to from there. */
  onFailed: (isFirstPage: boolean) => void;
  /** The system has ended the page and left it blank, mostly while the user was in another app. */
  onEnded: () => void;
  /** A link in the page is for another app: a mail, a call or a place in WhatsApp. A browser lets none out. */
  onOutsideLink: (link: string) => void;
  /** The address of the page in view, as the user moves on. A browser keeps it to itself. */
  onMove?: (address: string) => void;
  /** It fills its parent unless told otherwise. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}
