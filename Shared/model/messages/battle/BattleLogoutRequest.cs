using com.stonecrow.vyr.messages.session;

namespace com.stonecrow.vyr.messages;

public partial class BattleLogoutRequest : Message
{
    public override int Type => MessageTypes.BATTLE_LOGOUT_REQUEST;

    [Text(Names = typeof(LogoutReason))] public int Reason { get; set; }
}
