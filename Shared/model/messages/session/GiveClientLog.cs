/*
 * Carries log data together with the name of its investigator.
 */
namespace com.stonecrow.vyr.messages;

public partial class GiveClientLog : OutgoingMessage
{
    public GiveClientLog()
    {
    }

    /// <summary>
    /// Both arguments are strings, so swapping them compiles; the investigator comes first.
    /// </summary>
    public GiveClientLog(string investigator, string data)
    {
        Investigator = investigator;
        Data = data;
    }

    public override int Type => MessageTypes.GIVE_CLIENT_LOG;

    [Text(TextKind.Bare)] public string Investigator { get; set; }
    [Text(TextKind.Bare)] public string Data { get; set; }
}
