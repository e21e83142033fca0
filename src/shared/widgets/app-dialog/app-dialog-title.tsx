import { StringTransformUtil } from '#core/text/string-transform-util.ts';
import { useModalTitleId } from '../app-modal/app-modal-host.tsx';
import { classNames } from '../class-names.ts';
import styles from './app-dialog-title.module.css';

/** The heading that names a dialog, in two lines at most. */
export function AppDialogTitle(props: { children: string; className?: string }) {
  return (
    <h2 id={useModalTitleId()} className={classNames(styles.title, props.className)}>
      {StringTransformUtil.removeColors(props.children)}
    </h2>
  );
}
