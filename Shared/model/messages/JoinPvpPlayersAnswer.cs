/*
 * Confirms request 2604 under type 2605 and adds no property here.
 */
namespace com.stonecrow.vyr.messages;

public partial class JoinPvpPlayersAnswer : ConfirmationMessage
{
    public override int Type => 2605;
}
