import { type ReactNode, useEffect, useState } from 'react';
import { CrossFade } from './cross-fade.tsx';

interface SlideShowProps {
  count: number;
  /** How long each slide is shown, in milliseconds. */
  interval: number;
  fadeDuration: number;
  children: (index: number) => ReactNode;
  className?: string;
}

/** Shows slides in turn, for ever; another number of them or another pace starts it anew. */
export function SlideShow(props: SlideShowProps) {
  return props.count > 0 && <Slides key={`${props.count} ${props.interval}`} {...props} />;
}

function Slides({ count, interval, fadeDuration, children, className }: SlideShowProps) {
  const [index, setIndex] = useState(0);
  useEffect(() => {
    if (count < 2) return;
    const timer = setInterval(() => setIndex((last) => (last + 1) % count), interval);
    return () => clearInterval(timer);
  }, [count, interval]);
  return (
    <CrossFade value={index} duration={fadeDuration} className={className}>
      {children}
    </CrossFade>
  );
}
