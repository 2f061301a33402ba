/*
 * Carries review text, separately from the numeric value in RateGameAnswer.
 */
namespace com.stonecrow.vyr.messages;

public partial class RateReviewRequest : Message
{
    public override int Type => 32;

    public string Review { get; set; }
}
