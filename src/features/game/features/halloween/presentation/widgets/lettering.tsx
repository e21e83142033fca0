import type { ComponentProps } from 'react';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';

/** Outlined text in the event's ink. */
export const Lettering = (props: ComponentProps<typeof AppTextWithBorder>) => (
  <AppTextWithBorder position="outside" borderColor="var(--color-halloween-ink)" {...props} />
);
