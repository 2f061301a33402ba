/*
 * Announces the end of matching along with a start time.
 */
namespace com.stonecrow.vyr.messages;

public partial class MatchingIsFinished : OutgoingMessage
{
    /// <summary>
    /// Leaves Start at DateTime.MinValue until it is assigned.
    /// </summary>
    public MatchingIsFinished()
    {
    }

    public MatchingIsFinished(DateTime start)
    {
        Start = start;
    }

    public override int Type => MessageTypes.MATCHING_IS_FINISHED;

    public DateTime Start { get; set; }
}
