import { useEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import styles from './keyboard-stand-in.module.css';

/** Makes the window look as if an on-screen keyboard of this height covered it. */
export function coverWindow(height: number): void {
  const view = window.visualViewport;
  Object.defineProperty(view, 'height', { configurable: true, get: () => innerHeight - height });
  view?.dispatchEvent(new Event('resize'));
}

/** The on-screen keyboard of a device without one: there while a text field has the focus. */
export function KeyboardStandIn() {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    const isTyping = () => document.activeElement?.matches('input:read-write') === true;
    const timer = setInterval(() => setOpen(isTyping()), 100);
    return () => clearInterval(timer);
  }, []);
  useEffect(() => coverWindow(isOpen ? innerHeight * 0.45 : 0), [isOpen]);
  return isOpen && createPortal(<div className={styles.keyboard} />, document.body);
}
