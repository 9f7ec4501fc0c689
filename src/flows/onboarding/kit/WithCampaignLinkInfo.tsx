import { type ReactNode, useEffect, useState } from 'react';
import type { Link } from '@/api/models/links';
import { useCurrentShareLinkId } from '@/services/campaigns/useCurrentShareLinkId';
import { captureException } from '@/services/errors/captureException';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

interface WithCampaignLinkInfoProps {
  children: (link: Link | undefined) => ReactNode;
}

/**
 * Renders `children` with the link that opened the app, which names the user who shared it. `children` gets undefined
 * until the link is loaded, and if there is none.
 */
export const WithCampaignLinkInfo = ({ children }: WithCampaignLinkInfoProps) => {
  const linkId = useCurrentShareLinkId();
  const { linkService } = useServiceFactory();
  const [link, setLink] = useState<Link>();
  useEffect(() => {
    if (!linkId) return setLink(undefined);
    let isCurrent = true;
    const hold = (found?: Link) => isCurrent && setLink(found);
    linkService.linksApiControllerGetLink({ linkId }).then(hold, (failure) => {
      captureException(failure);
      hold();
    });
    return () => {
      isCurrent = false;
    };
  }, [linkId, linkService]);
  return children(link);
};
