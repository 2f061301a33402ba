/*
 * Answers the skirmish matching list request with matching profiles.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages.skirmish;

public partial class SkirmishMatchingListAnswer : ConfirmationMessage
{
    public override int Type => MessageTypes.SKIRMISH_MATCHING_LIST_ANSWER;
    public override int RequestType => MessageTypes.SKIRMISH_MATCHING_LIST_REQUEST;

    /// <summary>
    /// The text form is asked for the list's size, not its entries.
    /// </summary>
    [Text(TextKind.Size, Label = "matchingList")] public List<SkirmishMatchingProfile> MatchingList { get; set; }
}
