export type SentReviewsParamList = { _sentReviews: undefined; _myAllSentReviews: undefined };
