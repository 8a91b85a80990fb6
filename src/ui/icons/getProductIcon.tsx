import { useTheme } from '../theme/theme';
import { type DrawingProps, Icon } from './Icon';

/** The products that have a drawing of their own, by the names that the backend gives them. */
const slugs = [
  'banda-larga',
  'fibra',
  'combo',
  'fixo',
  'hbo',
  'internet',
  'movel',
  'quorvo',
  'pelmar',
  'lidora',
  'vantel',
  'more',
  'globo-play',
  'outros-produtos',
  'sulamerica',
] as const;

function ProductIcon({ slug, ...props }: DrawingProps & { slug: string }) {
  const { green: color } = useTheme().theme.colors;
  const name = slug.includes('sulamerica')
    ? 'sulamerica'
    : (slugs.find((known) => known === slug) ?? 'vantel');
  return <Icon name={name} width={40} height={40} style={{ color }} {...props} />;
}

/** The icon of a product, green unless `props` bring a style. */
export const getProductIcon = (slug?: string | null, props?: DrawingProps) => (
  <ProductIcon slug={slug ?? ''} {...props} />
);
