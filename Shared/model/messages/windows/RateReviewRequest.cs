/*
 * Carries a written review of the game as free text.
 */
namespace com.stonecrow.vyr.messages;

public partial class RateReviewRequest : Message
{
    public override int Type => MessageTypes.RATE_REVIEW_REQUEST;

    public string Review { get; set; }
}
