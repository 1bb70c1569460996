import type { ComponentType } from 'react';

import { CategoryId } from '@/domain/categories';
import * as Icons from '@/icons';

/** How each art category is drawn in menus, and how large. */
export const categoryIcons: Partial<Record<number, { icon: ComponentType<Icons.IconProps>; size: number }>> =
  {
    [CategoryId.mural]: { icon: Icons.MuralIcon, size: 35 },
    [CategoryId.illustrator]: { icon: Icons.IllustratorIcon, size: 30 },
    [CategoryId.sculpture]: { icon: Icons.SculptureIcon, size: 30 },
    [CategoryId.signwriting]: { icon: Icons.SignwritingIcon, size: 35 },
    [CategoryId.canvas]: { icon: Icons.CanvasIcon, size: 30 },
    [CategoryId.workshop]: { icon: Icons.WorkshopIcon, size: 25 },
    [CategoryId.mosaic]: { icon: Icons.MosaicArtistIcon, size: 25 },
    [CategoryId.chalk]: { icon: Icons.ChalkArtistIcon, size: 20 },
    [CategoryId.tattoo]: { icon: Icons.TattooArtistIcon, size: 30 },
    [CategoryId.nft]: { icon: Icons.NFTIcon, size: 35 },
    [CategoryId.photography]: { icon: Icons.PhotographerIcon, size: 30 },
    [CategoryId.makeUp]: { icon: Icons.MakeUpArtistIcon, size: 25 },
    [CategoryId.bodyArt]: { icon: Icons.BodyArtistIcon, size: 30 },
    [CategoryId.videography]: { icon: Icons.VideographerIcon, size: 30 },
    [CategoryId.caligraphy]: { icon: Icons.CaligraphyIcon, size: 25 },
    [CategoryId.portrait]: { icon: Icons.PortraitArtistIcon, size: 30 },
    [CategoryId.sketch]: { icon: Icons.SketchArtistIcon, size: 30 },
    [CategoryId.jewellery]: { icon: Icons.JewelleryIcon, size: 35 },
    [CategoryId.wallLocations]: { icon: Icons.AvailableLocationIcon, size: 35 },
    [CategoryId.livePainting]: { icon: Icons.LivePaintingIcon, size: 25 },
  };
