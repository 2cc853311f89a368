import { icon } from '@/icons/icon';
import * as lucide from '@/icons/lucide-pictures';

export { Icon1, Icon2, Icon3, Icon4, Icon6, Icon7, Icon17, Icon23, Icon36, Icon37, Icon38, Icon39, Icon43, Icon48, Icon52, Icon55, Icon56, Icon57, Icon59, Icon60, Icon61, Icon62, Icon64, Icon65, Icon66, Icon67, Icon70, Icon71, Icon72, Icon73, Icon78, Icon79, Icon80, Icon81, Icon82, Icon83, Icon84, Icon85, Icon86, Icon87, Icon88, Icon89, Icon90, Icon91, Icon92, Icon93, Icon94, Icon95, Icon96, Icon97, Icon98, Icon99, Icon100, Icon101, Icon102, Icon103, Icon104, Icon105, Icon106, Icon107, Icon108, Icon220, Icon221, Icon223, Icon224, Icon300, Icon311, Icon312 } from '@/icons/icon-set';

export const Icon58 = icon({ grid: [25, 20], size: [25, 20], sizing: 'fixed', picture: lucide.heart });
export const Icon63 = icon({ grid: 1024, size: 24, sizing: 'fixed', color: 'black', picture: lucide.info, line: 85 });
export const Icon68 = icon({ grid: 20, size: 20, color: '#F0849D', picture: lucide.squarePen, line: 1.6 });
export const Icon69 = icon({ grid: 1024, size: 20, color: '#F0849D', picture: lucide.copy, line: 85 });
export const Icon74 = icon({ grid: 1024, size: 20, picture: lucide.circle });
export const Icon75 = icon({ grid: 1024, size: 20, color: '#d4237a', picture: lucide.apple });
export const Icon76 = icon({ grid: [22, 24], size: [22, 24], sizing: 'fixed', picture: lucide.mail, line: 1.8 });
export const Icon77 = icon({ grid: 1024, size: 20, color: '#d4237a', picture: lucide.lockKeyholeOpen, line: 85 });
export const Icon109 = icon({ grid: 1024, size: 34, color: 'black', picture: lucide.square, line: 86 });
export const Icon222 = icon({ grid: 1024, size: 34, color: 'black', picture: lucide.languages, line: 85 });
export const Icon310 = icon({ grid: 20, size: 34, color: '#5e5e5e', picture: lucide.globe, line: 1.6 });
export const Icon313 = icon({ grid: 22, size: 34, color: '#5e5e5e', picture: lucide.atSign, line: 1.8 });
export const Icon314 = icon({ grid: 24, size: 34, color: '#5e5e5e', picture: lucide.userRoundPlus, line: 2 });
export const Icon315 = icon({ grid: 20, size: 34, color: '#5e5e5e', picture: lucide.userRoundCheck, line: 4 });
export const Icon316 = icon({ grid: 11, size: 34, color: '#5e5e5e', picture: lucide.chevronDown, line: 2.2 });
export const Icon317 = icon({ grid: 20, size: 34, color: '#5e5e5e', picture: lucide.usersRound, line: 1.6 });
export const Icon320 = icon({ grid: 16, size: 34, color: '#5e5e5e', picture: lucide.userRoundX, line: 1.3 });
