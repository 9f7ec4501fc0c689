import { useState } from 'react';
import { usePressAsRead } from '@/flows/showcase/auction/button/usePressAsRead';
import type { AuctionBidding } from '@/flows/showcase/auction/context/AuctionBiddingContext';

/** The user's latest press on "Raise". */
interface Raise {
  at: number;
  /**
   * The price to which the user has raised: they know it before a slow phone has painted it. Missing if a rival's bid
   * came in during the press: the new price then isn't the one that the user wanted.
   */
  price?: number;
}

/** Tells apart the prices that the user has set with "Raise" and those that a rival's bid puts on the buttons. */
export const useRaise = ({ bidPrice, increment, hasLeapt, updateBidPrice }: AuctionBidding) => {
  const [raised, setRaised] = useState<Raise>();
  const isOwnPrice = bidPrice === raised?.price;
  // The latest raise whose price a rival's bid has replaced with a higher one.
  const [overtaken, setOvertaken] = useState<Raise>();
  if (raised && raised !== overtaken && bidPrice > (raised.price ?? 0)) setOvertaken(raised);
  const press = usePressAsRead(
    `${bidPrice} + ${increment}`,
    { onPress: () => setRaised((latest) => latest && { ...latest, price: bidPrice + increment }) },
    { isOwnPrice, hasLeapt },
  );
  return {
    isOwnPrice,
    overtaken,
    onPressIn: press.onPressIn,
    raise: () => {
      setRaised({ at: Date.now() });
      press.onPress();
      updateBidPrice();
    },
    forget: () => setRaised(undefined),
    /**
     * Forgets the raise whose price has been bid: if a rival outbids that, the next press on "Bid" counts at once. The
     * caller keeps this function from the render in which the bid was sent, so a raise since then is not forgotten.
     */
    forgetBid: () => {
      const withoutBid = (latest: Raise | undefined) => (latest === raised ? undefined : latest);
      setRaised(withoutBid);
      setOvertaken(withoutBid);
    },
  };
};
