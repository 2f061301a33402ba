using com.stonecrow.vyr.messages.session;

namespace com.stonecrow.vyr.messages;

public partial class BattleSessionRestoreRequest : Message
{
    public override int Type => MessageTypes.BATTLE_SESSION_RESTORE_REQUEST;

    [Text(Names = typeof(SessionRestoreReason))] public int Reason { get; set; }
    [Secret] public string SessionId { get; set; }
    public string BattleSessionId { get; set; }
    public string GameSessionId { get; set; }
}
