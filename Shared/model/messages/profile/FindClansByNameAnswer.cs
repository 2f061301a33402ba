/*
 * Returns the clans found for a FindClansByNameRequest.
 */
using com.stonecrow.vyr.entities.clan;

namespace com.stonecrow.vyr.messages;

public partial class FindClansByNameAnswer : OutgoingMessage
{
    public FindClansByNameAnswer()
    {
    }

    /// <summary>
    /// Keeps the caller's list rather than a copy, so later changes to that list also alter this
    /// message.
    /// </summary>
    public FindClansByNameAnswer(List<PublicClan> clans)
    {
        Clans = clans;
    }

    public override int Type => MessageTypes.FIND_CLANS_BY_NAME_ANSWER;
    public override int RequestType => MessageTypes.FIND_CLANS_BY_NAME_REQUEST;

    [Text(TextKind.Id)] public List<PublicClan> Clans { get; set; }
}
