import {
  createContext,
  type ReactNode,
  useContext,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { afterLayout } from '#core/routing/after-layout.ts';
import { classNames } from '../class-names.ts';
import styles from './auto-size-text.module.css';

/** Texts drawn at one scale, the smallest that any of them needs. */
class SharedScale {
  readonly #needed = new Map<HTMLElement, number>();

  set(text: HTMLElement, scale: number): void {
    this.#needed.set(text, scale);
    this.#apply();
  }

  delete(text: HTMLElement): void {
    this.#needed.delete(text);
    this.#apply();
  }

  #apply(): void {
    const scale = Math.min(...this.#needed.values());
    for (const text of this.#needed.keys()) setZoom(text, scale);
  }
}

/** Most texts fit as they are, and measuring them needs no new styles or layout. */
function setZoom({ style }: HTMLElement, scale: number): void {
  style.zoom = scale === 1 ? '' : String(scale);
}

const GroupContext = createContext<SharedScale | undefined>(undefined);

/** Makes the auto-sized texts inside shrink together, such as those of a row of tabs. */
export function AutoSizeGroup({ children }: { children: ReactNode }) {
  const [scale] = useState(() => new SharedScale());
  return <GroupContext value={scale}>{children}</GroupContext>;
}

/**
 * Shrinks its content, an outlined text or an icon with a label just as well, until it fits the
 * width in the given number of lines.
 */
export function AutoSizeText(props: {
  children: ReactNode;
  lines?: number;
  minScale?: number;
  className?: string;
}) {
  const { lines = 1, minScale = 0.4 } = props;
  const text = useRef<HTMLSpanElement>(null);
  const group = useContext(GroupContext);
  const [own] = useState(() => new SharedScale());
  const scale = group ?? own;

  useLayoutEffect(() => {
    const element = text.current;
    const place = element?.parentElement?.parentElement;
    if (!element || !place) return;

    let fittedWidth: number | undefined;
    const refit = () => {
      fittedWidth = place.offsetWidth;
      scale.set(element, scaleToFit(element, lines, minScale));
    };
    const cancel = afterLayout(refit);
    let frame = 0;
    // Shrinking changes the height of the place, which an observer must not do while it is called.
    const resize = new ResizeObserver(() => {
      if (place.offsetWidth === fittedWidth) return;
      cancelAnimationFrame(frame);
      frame = requestAnimationFrame(refit);
    });
    resize.observe(place);
    const change = new MutationObserver(refit);
    change.observe(element, { characterData: true, childList: true, subtree: true });
    // Another language brings another font, also to a text that stays as it is.
    change.observe(document.documentElement, { attributeFilter: ['lang'] });
    document.fonts.addEventListener('loadingdone', refit);
    return () => {
      cancel();
      resize.disconnect();
      cancelAnimationFrame(frame);
      change.disconnect();
      document.fonts.removeEventListener('loadingdone', refit);
      scale.delete(element);
    };
  }, [scale, lines, minScale]);

  return (
    <span className={classNames(styles.box, props.className)}>
      <span ref={text} className={styles.text}>
        {props.children}
      </span>
    </span>
  );
}

function scaleToFit(text: HTMLElement, lines: number, minScale: number): number {
  const fits = (scale: number) => {
    setZoom(text, scale);
    return text.scrollWidth <= text.clientWidth && countLines(text) <= lines;
  };
  if (fits(1)) return 1;
  let low = minScale;
  let high = 1;
  while (high - low > 0.01) {
    const middle = (low + high) / 2;
    if (fits(middle)) low = middle;
    else high = middle;
  }
  return low;
}

function countLines(element: HTMLElement): number {
  const texts = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
  const range = document.createRange();
  let lines = 0;
  let line: DOMRect | undefined;
  while (texts.nextNode()) {
    range.selectNodeContents(texts.currentNode);
    for (const piece of range.getClientRects()) {
      // Lines overlap, Arabic ones by half and more, but the next one begins and ends lower.
      const drop = line && Math.min(piece.top - line.top, piece.bottom - line.bottom);
      if (drop !== undefined && drop <= piece.height / 4) continue;
      lines++;
      line = piece;
    }
  }
  return lines;
}
