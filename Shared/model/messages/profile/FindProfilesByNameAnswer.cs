/*
 * Returns the profiles found for a FindProfilesByNameRequest.
 */
using com.stonecrow.vyr.entities;

namespace com.stonecrow.vyr.messages;

public partial class FindProfilesByNameAnswer : OutgoingMessage
{
    public FindProfilesByNameAnswer()
    {
    }

    /// <summary>
    /// Keeps the caller's list rather than a copy, so later changes to that list also alter this
    /// message.
    /// </summary>
    public FindProfilesByNameAnswer(List<PublicProfile> profiles)
    {
        Profiles = profiles;
    }

    public override int Type => MessageTypes.FIND_PROFILES_BY_NAME_ANSWER;
    public override int RequestType => MessageTypes.FIND_PROFILES_BY_NAME_REQUEST;

    [Text(TextKind.Id)] public List<PublicProfile> Profiles { get; set; }
}
