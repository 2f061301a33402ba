/*
 * Bundles several battle messages and stamps them with one tick, last tick and time.
 */
namespace com.stonecrow.vyr.messages;

public partial class ComplexBattleMessage : OutgoingMessage
{
    public override int Type => 5200;

    public int LastTick { get; set; }
    public Message[] Messages { get; set; }
    public int Tick { get; set; }
    public long Time { get; set; }
}
