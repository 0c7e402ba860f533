import { apiEndpoints } from '@/core/endpoints';

import type { RavkoByteActivity } from './types';

/** How the error log names a like or a comment that wasn't taken. */
export const describeActivity = (kind: 'Like' | 'Comment', activity: RavkoByteActivity): string =>
  `saveRavkoByteUserActivity | activityType: ${kind}` +
  ` | API: ${apiEndpoints.saveRavkoByteActivityByMediaIdUrl}` +
  ` | Payload: ${JSON.stringify(activity).replace(/"/g, "'")}`;
