import type { Pop } from '#core/routing/app-route.ts';
import { usePage } from '#core/routing/router-hooks.ts';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { OverlayHeaderSlot } from '#shared/widgets/overlay-scaffold/overlay-header-slot.tsx';
import { OverlayTitle } from '#shared/widgets/overlay-scaffold/overlay-title.tsx';
import { OverlayTopBar } from '#shared/widgets/overlay-scaffold/overlay-top-bar.tsx';
import styles from './unavailable-screen-page.module.css';

/** An empty screen with its name and a way out. */
export default function UnavailableScreenPage({ pop }: { pop: Pop }) {
  const name = usePage().name.replace(/(Root|Flow|Modal)?Route(Wrapper)?$/, '');
  return (
    <AppResponsiveWrapper>
      <main className={styles.page}>
        <OverlayHeaderSlot>
          <OverlayTopBar title={<OverlayTitle>{name}</OverlayTitle>} onClose={pop} />
        </OverlayHeaderSlot>
      </main>
    </AppResponsiveWrapper>
  );
}
