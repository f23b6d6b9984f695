import type { ComponentType } from 'react';
import { Suspense } from 'react';
import { useSelector } from 'react-redux';
import { userSelectors } from '#/frame/user';

/** Shows a piece to employees whom the company must be able to find. Nobody else loads its code. */
export const whenTracked = (Piece: ComponentType) =>
  function Tracked() {
    'use no memo'; // The piece's texts follow the language.
    const { profile } = useSelector(userSelectors.getCurrent);
    if (!profile?.geolocationUserSetting?.forceTracking) return null;
    return (
      <Suspense fallback={null}>
        <Piece />
      </Suspense>
    );
  };
