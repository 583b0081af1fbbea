import { CrossPlatformStatusBar } from '@/ui/topBar/CrossPlatformStatusBar';
import { HeadLine } from '@/ui/topBar/HeadLine';
import { TopBar } from '@/ui/topBar/TopBar';

export function NutritionTopBar({ title }: { title: string }) {
  return (
    <>
      <CrossPlatformStatusBar />
      <TopBar isBack isMerova isWiderCenter testIdBack="nutritionBack" center={<HeadLine isMerova>{title}</HeadLine>} />
    </>
  );
}
