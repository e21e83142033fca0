import type { ProductAttributeEntity } from '#shared/models/product-values.ts';

/** A product's attributes, if it has any, in a table that the caller gives its look. */
export function ProductStats(props: {
  attributes: readonly ProductAttributeEntity[];
  className?: string;
}) {
  if (props.attributes.length === 0) return null;
  return (
    <dl className={props.className}>
      {props.attributes.map(({ name, value }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two attributes may share a name
        <div key={index}>
          <dt>{name}</dt>
          <dd>{value}</dd>
        </div>
      ))}
    </dl>
  );
}
