using com.stonecrow.vyr.entities.battle;

namespace com.stonecrow.vyr.messages;

public partial class BattleFinishNotification : ConfirmationMessage
{
    public const sbyte STATUS_MISSION_TOO_LONG = 1;
    public const sbyte STATUS_MISSION_HANG_ON = 2;
    public const sbyte STATUS_MISSION_EXCEPTION = 3;

    public BattleFinishNotification()
    {
    }

    public BattleFinishNotification(BattleAlliance alliance, string hostToReturn, int port, int lastTick)
    {
        Alliance = alliance;
        HostToReturn = hostToReturn;
        Port = port;
        LastTick = lastTick;
    }

    public override int Type => MessageTypes.BATTLE_FINISH_NOTIFICATION;

    public BattleAlliance Alliance { get; set; }
    public string HostToReturn { get; set; }
    public int Port { get; set; }
    public int LastTick { get; set; }
}
