/*
 * Answers login request 10 as type 11, putting session id, ban details and analytics numbers
 * beside the inherited confirmation.
 */
namespace com.stonecrow.vyr.messages;

public partial class LoginAnswer : ConfirmationMessage
{
    public override int Type => 11;

    public OrderedDictionary<string, int> AnalyticsDataInt { get; set; }
    public string BanReason { get; set; }
    public long BanTime { get; set; }
    public string SessionId { get; set; }
    public List<int> Zipped { get; set; }
}
