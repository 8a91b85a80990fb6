import { TilesSkeleton } from '@/ui/atoms/Skeleton';

export const MoreScreenSkeleton = () => <TilesSkeleton top={40} />;
