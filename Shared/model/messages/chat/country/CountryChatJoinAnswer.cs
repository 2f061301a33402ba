/*
 * Answers a country chat join with initial posts, banned identifiers and a finished flag.
 */
using com.stonecrow.vyr.entities.chat;

namespace com.stonecrow.vyr.messages.chat.country;

public partial class CountryChatJoinAnswer : ConfirmationMessage
{
    public override int Type => MessageTypes.COUNTRY_CHAT_JOIN_ANSWER;
    public override int RequestType => MessageTypes.COUNTRY_CHAT_JOIN_REQUEST;

    [Text(TextKind.Id)] public List<CountryChatPost> Posts { get; set; }
    public List<int> BannedIdentifiers { get; set; }
    /// <summary>
    /// The label overrides the text name only; code still uses Finished.
    /// </summary>
    [Text(Label = "isFinished")] public bool Finished { get; set; }
}
