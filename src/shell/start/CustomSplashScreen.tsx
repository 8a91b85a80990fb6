import { useEffect } from 'react';

import { useAuthentication } from '@/hooks';

import { StandIn } from '../StandIn';

export function CustomSplashScreen() {
  const { setSplashFinished } = useAuthentication();
  useEffect(() => {
    const timer = setTimeout(setSplashFinished);
    return () => clearTimeout(timer);
  }, [setSplashFinished]);
  return <StandIn title="Portavo" />;
}
