export type PluralForms = Partial<Record<Intl.LDMLPluralRule, string>> & { other: string };

/** Picks plural forms for a catalogue; a form for exactly 0, 1 or 2 goes before the category. */
export const pluralFor = (localeName: string) => {
  let rules: Intl.PluralRules | undefined;
  return (count: number, forms: PluralForms): string => {
    const exact = [forms.zero, forms.one, forms.two][count];
    if (exact !== undefined) return exact;
    // Brazil takes the rules of 'pt' as well, never those of 'pt-PT'.
    rules ??= new Intl.PluralRules(localeName.split('_')[0]);
    const category = rules.select(count);
    return forms[category] ?? (category === 'two' ? forms.few : undefined) ?? forms.other;
  };
};
