/*
 * Shows the components of the `.kit.tsx` files on one page, whose whole state is its query string.
 * A change in the form submits it, which reloads the page with the new choices. With a device
 * chosen, the page embeds itself in a frame of that size. Before the first render the container is
 * built and the chosen locale applied.
 */
import type { ComponentType } from 'react';
import { createRoot } from 'react-dom/client';
import { getIt } from '#core/di/get-it.ts';
import { LocaleController } from '#core/locale/locale-controller.ts';
import { ClassSourceTalkerFilter } from '#core/log/class-source-talker-filter.ts';
import { type LogRecord, recordText, Talker } from '#core/log/talker.ts';
import { localeNameOf, supportedLocales } from '#i18n/app-localizations.ts';
import { KitStage } from './kit-stage.tsx';
import styles from './main.module.css';
import { registerKit } from './register-kit.ts';

/** Every exported component of these files is a section. */
const files = import.meta.glob<Record<string, ComponentType>>('../shared/widgets/**/*.kit.tsx', {
  eager: true,
});

/** Sizes of windows, in the pixels that the device's browser reports. */
const devices: Record<string, [number, number]> = {
  'phone 2400×1080': [915, 412],
  'small phone': [640, 360],
  tablet: [1024, 768],
};

/**
 * '../shared/widgets/app-image.kit.tsx' gives 'app-image', which is also what `only` is compared
 * with.
 */
const nameOf = (path: string) => path.replace(/^.*\/(.*)\.kit\.tsx$/, '$1');
/**
 * 'WithLongText' becomes 'With long text'; the lookbehind spares the first letter.
 */
const titleOf = (name: string) =>
  name.replace(/(?<=.)[A-Z]/g, (letter) => ` ${letter.toLowerCase()}`);

/** The page is its address: `?only=app-image&locale=pt_BR`. */
const chosen = new URLSearchParams(location.search);

function Sections() {
  const only = chosen.get('only');
  return (
    <KitStage>
      <main className={styles.sections}>
        {Object.entries(files).map(([path, sections]) => {
          if (only && only !== nameOf(path)) return null;
          return (
            <article key={path}>
              <h1>{nameOf(path)}</h1>
              {Object.entries(sections).map(([name, Section]) => (
                <section key={name}>
                  <h2>{titleOf(name)}</h2>
                  <div className={styles.row}>
                    <Section />
                  </div>
                </section>
              ))}
            </article>
          );
        })}
      </main>
    </KitStage>
  );
}

/**
 * The empty option means no choice: it is submitted as an empty string, which is treated like a
 * missing parameter. The default value keeps the selection across the reload.
 */
function Choice({ name, values }: { name: string; values: readonly string[] }) {
  return (
    <select name={name} aria-label={name} defaultValue={chosen.get(name) ?? ''}>
      <option value="">{name}</option>
      {values.map((value) => (
        <option key={value}>{value}</option>
      ))}
    </select>
  );
}

function Kit() {
  // The frame loads this same address, device included, so without this check it would hold
  // another frame, and so on without end.
  if (window !== window.parent) return <Sections />;
  // A missing or unknown device gives undefined, and the sections appear directly in the page.
  const device = devices[chosen.get('device') ?? ''];
  return (
    <>
      <form className={styles.choices} onChange={(event) => event.currentTarget.requestSubmit()}>
        <Choice name="only" values={Object.keys(files).map(nameOf)} />
        <Choice name="locale" values={supportedLocales.map(localeNameOf)} />
        <Choice name="device" values={Object.keys(devices)} />
      </form>
      {device ? (
        // A window of its own, so that everything that is fixed to the screen is as on the device.
        <iframe title="device" src={location.href} width={device[0]} height={device[1]} />
      ) : (
        <Sections />
      )}
    </>
  );
}

const report = (record: LogRecord) => console.log(recordText(record));
const reporter = { onLog: report, onException: report, onError: report };
// Awaited before rendering, since components look things up in the container.
await getIt.build(
  (it) => it.singleton(Talker, () => new Talker(new ClassSourceTalkerFilter([]), reporter)),
  registerKit,
);
/**
 * Compared by catalogue name, so 'pt_BR' finds the Brazilian entry and not plain 'pt'. Without a
 * match the controller is left alone.
 */
const locale = supportedLocales.find((each) => localeNameOf(each) === chosen.get('locale'));
if (locale) getIt.get(LocaleController).applyLocaleInMemory(locale);

const root = document.getElementById('root');
if (root) createRoot(root).render(<Kit />);
