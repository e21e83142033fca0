import { useState } from 'react';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppImage } from '../app-image.tsx';
import { BaseButton } from '../buttons/base-button.tsx';
import { DialogActionButton } from '../buttons/dialog-action-button.tsx';
import { AppTooltip } from './app-tooltip.tsx';
import styles from './tooltip.kit.module.css';
import { TooltipAnchor } from './tooltip-anchor.tsx';
import { TooltipBase } from './tooltip-base.tsx';

export function Bubble() {
  const texts = useLocalizations();
  const [isVisible, setVisible] = useState(true);
  return (
    <div className={styles.room}>
      <TooltipAnchor
        side="top"
        isVisible={isVisible}
        onDismiss={() => setVisible(false)}
        tooltip={
          <AppTooltip>
            <p>{texts.primaryServerAutoAssignedTooltip}</p>
          </AppTooltip>
        }
      >
        <DialogActionButton onPressed={() => setVisible(true)}>
          {texts.mainServer}
        </DialogActionButton>
      </TooltipAnchor>
    </div>
  );
}

export function WithATail() {
  const { shopVipBenefitsSubtitle, updateRequiredDesc } = useLocalizations();
  const [isVisible, setVisible] = useState(false);
  return (
    <>
      {(['left', 'right', 'top', 'bottom'] as const).map((side) => (
        <TooltipBase key={side} tail={side}>
          <p className={styles.text}>{side}</p>
        </TooltipBase>
      ))}
      <TooltipAnchor
        side="right"
        gap={24}
        isVisible={isVisible}
        onDismiss={() => setVisible(false)}
        tooltip={
          <TooltipBase tail="left">
            <div className={styles.text}>
              <h3>{shopVipBenefitsSubtitle}</h3>
              <p>{updateRequiredDesc}</p>
            </div>
          </TooltipBase>
        }
      >
        <BaseButton onPressed={() => setVisible(true)} aria-label={shopVipBenefitsSubtitle}>
          <AppImage src="assets/images/shop/shop_question_icon.webp" width={96} />
        </BaseButton>
      </TooltipAnchor>
    </>
  );
}
