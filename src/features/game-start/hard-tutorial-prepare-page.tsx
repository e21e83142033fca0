import { useEffect } from 'react';
import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { NavigationCubit } from '#features/main-flow/navigation-cubit.ts';

export default function HardTutorialPreparePage() {
  const navigation = useBloc(NavigationCubit);
  // Not built yet: the tutorial's preparation, in place of this page; its error modal calls resetFlow
  useEffect(() => navigation.onTutorialPrepared(), [navigation]);
  return null;
}
