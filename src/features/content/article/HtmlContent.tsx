import { isRightToLeft } from '@/core/i18n/locale';
import { theme } from '@/editions/theme';
import { WebPage } from '@/ui/webView/WebPage';

/** Comes before the item's own HTML, which may override it. */
const baseStyle = () => `<style>
  html { direction: ${isRightToLeft() ? 'rtl' : 'ltr'}; scrollbar-width: none; }
  body { font: 16px/1.55 system-ui, sans-serif; color: ${theme.text}; overflow-wrap: break-word; }
  h1 { margin: 0 0 8px; font-size: 22px; line-height: 1.3; }
  p { margin: 0 0 12px; }
  a { color: ${theme.accentText}; }
  img, video, iframe { max-width: 100%; }
</style>`;

const heightStyle = `<style>
  body, html, #height-calculator { margin: 0; padding: 10px; }
  #height-calculator { position: absolute; top: 0; left: 0; right: 0; }
</style>`;

/** An item's body. It scrolls by itself, and its scripts run apart from the app. */
export function HtmlContent({ html, title }: { html: string; title: string }) {
  return <WebPage source={{ html: baseStyle() + html + heightStyle }} title={title} testID="articleHtml" />;
}
