import { dequal } from 'dequal';
import { type ReactNode, useRef, useState } from 'react';
import { AppIcon } from '../app-icon.tsx';
import { classNames } from '../class-names.ts';
import styles from './directional-dropdown.module.css';

interface DirectionalDropdownProps<Value> {
  items: readonly { value: Value; child: ReactNode }[];
  /** What is selected at first; later only the player changes it. */
  initialValue?: Value;
  /** Also for the value that is selected already. */
  onChanged: (value: Value) => void;
  onOpen?: () => void;
  direction?: 'up' | 'down';
}

/** Shows the current choice; a press slides the menu of all choices out of it. */
export function DirectionalDropdown<Value>(props: DirectionalDropdownProps<Value>) {
  const { items, initialValue, onChanged, onOpen, direction = 'down' } = props;
  const [value, setValue] = useState(initialValue);
  const menu = useRef<HTMLDialogElement>(null);
  const selected = items.find((item) => dequal(item.value, value));

  function open() {
    onOpen?.();
    menu.current?.showModal();
    menu.current?.querySelector<HTMLElement>('[aria-pressed="true"]')?.focus();
  }

  function choose(next: Value) {
    setValue(next);
    onChanged(next);
    menu.current?.close();
  }

  return (
    <div className={styles.dropdown}>
      <button type="button" className={styles.button} aria-haspopup="dialog" onClick={open}>
        {selected?.child}
        <span className={styles.arrow}>
          <AppIcon src="assets/svg/ic_bottom.svg" size={24} />
        </span>
      </button>
      <dialog ref={menu} closedby="any" className={classNames(styles.menu, styles[direction])}>
        <div className={styles.items}>
          {items.map((item, index) => (
            <button
              // biome-ignore lint/suspicious/noArrayIndexKey: a value of any type is no key
              key={index}
              type="button"
              className={styles.item}
              aria-pressed={item === selected}
              onClick={() => choose(item.value)}
            >
              {item.child}
            </button>
          ))}
        </div>
      </dialog>
    </div>
  );
}
