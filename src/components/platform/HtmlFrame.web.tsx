import type { HtmlFrameProps } from './HtmlFrame';

const style = { flex: 1, border: 0 } as const;

export const HtmlFrame = ({ html, title }: HtmlFrameProps) => (
  <iframe
    srcDoc={html}
    title={title}
    sandbox="allow-same-origin allow-popups allow-popups-to-escape-sandbox"
    style={style}
  />
);
