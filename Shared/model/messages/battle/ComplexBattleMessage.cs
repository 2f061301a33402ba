namespace com.stonecrow.vyr.messages;

public partial class ComplexBattleMessage : OutgoingMessage
{
    public ComplexBattleMessage()
    {
    }

    public ComplexBattleMessage(ComplexBattleMessage source)
    {
        Messages = source.Messages;
        Tick = source.Tick;
        LastTick = source.LastTick;
        Time = source.Time;
    }

    public override int Type => MessageTypes.COMPLEX_BATTLE_MESSAGE;

    public int Tick { get; set; }
    public int LastTick { get; set; }
    public long Time { get; set; }
    [Text(TextKind.Size)] public Message[] Messages { get; set; }
}
