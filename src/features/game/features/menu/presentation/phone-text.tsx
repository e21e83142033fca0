import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import styles from './menu-phone-home.module.css';

/** The phone's lettering: capitals with an outline and a hard shadow. */
export const PhoneText = (props: { children: string; maxLines?: number }) => (
  <AppTextWithBorder
    {...props}
    className={styles.lettering}
    borderColor="var(--color-plate-background)"
  />
);
