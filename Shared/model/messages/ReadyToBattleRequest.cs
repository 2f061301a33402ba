/*
 * Signals readiness for battle by type alone, with no fields here.
 */
namespace com.stonecrow.vyr.messages;

public partial class ReadyToBattleRequest : Message
{
    public override int Type => 2710;
}
