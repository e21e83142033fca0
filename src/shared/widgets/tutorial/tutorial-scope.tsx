import { createContext, type ReactNode, useState } from 'react';

interface TutorialScopeValue {
  isActive: boolean;
  onTargetRect?: (anchor: string, rect: DOMRect) => void;
  litTarget?: string;
  /** Where the lit target is drawn again, while a tutorial layer shows one. */
  litPlace: Element | null;
  setLitPlace?: (place: Element | null) => void;
}

export const TutorialContext = createContext<TutorialScopeValue>({
  isActive: false,
  litPlace: null,
});

interface TutorialScopeProps {
  /** Targets are followed only while a tutorial runs; at other times they cost nothing. */
  isActive: boolean;
  /** Where a target stands, in canvas pixels: an empty rectangle when it is gone. */
  onTargetRect: (anchor: string, rect: DOMRect) => void;
  /** The target that is drawn once more above the dim. */
  litTarget?: string;
  children: ReactNode;
}

/** Ties a tutorial to the targets in the screens below it. It goes around both. */
export function TutorialScope({ children, ...props }: TutorialScopeProps) {
  const [litPlace, setLitPlace] = useState<Element | null>(null);
  return <TutorialContext value={{ ...props, litPlace, setLitPlace }}>{children}</TutorialContext>;
}
