/*
 * Asks to leave the battle and gives the Reason as a number.
 */
namespace com.stonecrow.vyr.messages;

public partial class BattleLogoutRequest : Message
{
    public override int Type => 5101;

    public int Reason { get; set; }
}
